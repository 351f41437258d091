namespace LumoCommon.Core.Local;

// A row of the local database: one table for each type.
public abstract class RecordBase;

// A row that also stays in memory once it was read: master data.
public abstract class CachedRecordBase : RecordBase;

// A row that outlives the clearing of the player's data at every login.
public abstract class ExcludeDeleteLocalUserRecord : RecordBase;

// A settings object, kept whole under its type's full name: renaming or moving the type loses what players have stored.
public abstract class StoredValueBase;

// A settings object that outlives the clearing at login.
public abstract class ExcludeDeleteStoredValueBase : StoredValueBase;
