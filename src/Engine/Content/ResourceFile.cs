namespace Engine.Content;

/// <summary>A file of the Resources folders. Files that differ by their extension only stand in a row.</summary>
internal sealed record ResourceFile(string Path, string FullPath, ResourceFile? Next)
{
    public string Extension { get; } = System.IO.Path.GetExtension(FullPath).ToLowerInvariant();

    /// <summary>The first in the row with one of these extensions.</summary>
    public ResourceFile? OfKind(params ReadOnlySpan<string> extensions)
    {
        for (var file = this; file != null; file = file.Next)
        {
            if (extensions.Contains(file.Extension))
                return file;
        }

        return null;
    }
}
