namespace LocalServer.Storage;

/// <summary>The disk is full or fails. What was to be stored is not, and what was stored before is as it was.</summary>
internal sealed class StorageException(Exception cause) : IOException($"{Database.FileName} can't be used: {cause.Message}", cause);
