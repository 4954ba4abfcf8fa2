import { translatorOf } from '@/core';

export const translate = translatorOf({
  home: { proximity: { userName: 'User {{userId}}' } },
  proximity: {
    profile: 'Profile',
    connect: 'Connect',
    disconnect: 'Disconnect',
    message: 'Message',
    transfer: 'Transfer',
    transferTo: 'Transfer to',
  },
  myConnection: {
    connectSuccessful: 'Connect Successful',
    addToGroup: 'Add to Group',
    plCreateANewGroup: 'Tap to Add Connection to a Group',
    plSelectAGroup: 'Please choose a Group',
    createANewGroup: 'Create a New Group',
    createNewGroup: 'Create New Group',
    groupName: 'Group Name',
    plGroupName: 'Enter group name',
    nameExists: 'You already have a group with this name.',
    create: 'Create',
    groupGone: 'This group has been deleted.',
    successful: 'Successful',
  },
});
