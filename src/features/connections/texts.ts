import { translatorOf } from '@/core';

export const translate = translatorOf({
  findBusinessAndPeople: {
    title: 'Find Business & People',
    filtersLabel: 'Filter',
    searchPlaceholder: 'Search Business & People',
    filters: { all: 'All', business: 'Business', people: 'People' },
  },
  myConnection: {
    title: 'My Connections',
    createNewGroup: 'Create New Group',
    addConnectionToGroup: 'Add Connections to Group',
    deleteGroup: 'Delete Group',
    plDelete:
      'Are you sure you want to delete this group? This action will not remove the connections, only the group itself.',
    plNamesake:
      'Another group is called "{{groupName}}" too, and could be deleted in place of this one.',
    delete: 'Delete',
    searchConnections: 'Search connections',
    searchByName: 'Search by name',
    addToGroupName: 'Add to "{{groupName}}"',
    successful: 'Successful',
    /** What a screen reader calls the menu of a group. */
    groupOptions: 'Group options',
  },
});
