using Microsoft.Data.Sqlite;

namespace LocalServer.Storage;

/// <summary>
/// Puts a sound database in the place of one that is damaged or gone: its last copy, or else an empty one. That is whole, with the
/// notice for the player in it, before anything is moved. So a start that is ended here leaves the next one nothing that it can't
/// go on from.
/// </summary>
/// <param name="path">The database's.</param>
/// <param name="rename">Moves a file in place of any other.</param>
internal sealed class Repair(string path, Action<string, string> rename)
{
    private readonly string successor = path + ".next";

    /// <summary>Does what an earlier start has left to do.</summary>
    public void Finish()
    {
        if (File.Exists(path))
            File.Delete(successor);
        else if (File.Exists(successor))
            rename(successor, path);
    }

    /// <param name="aside">The damaged one's new name.</param>
    /// <param name="isGone">There is nothing to set aside.</param>
    public DamagedGame Run(string aside, bool isGone)
    {
        string draft = successor + ".new";
        File.Delete(draft);
        // First of all, for there may be no room for it.
        var made = SpareCopy.Take(path, draft);
        // The next copy would take the place of one that can't be read here, but perhaps by somebody else.
        if (made == null && SpareCopy.Exists(path))
            rename(SpareCopy.PathOf(path), aside + ".copy");
        var connection = made == null ? null : DatabaseFile.OpenIfSound(draft);
        if (made != null && connection == null)
        {
            rename(draft, aside + ".copy");
            made = null;
        }

        var damage = new DamagedGame { File = Path.GetFileName(isGone ? path : aside), IsGone = isGone, CopyMade = made?.ToUnixTimeSeconds() ?? 0 };
        using (connection ??= DatabaseFile.Connect(draft))
            DatabaseFile.Fill(connection, [damage.ToRow()]);

        rename(draft, successor);
        // Not copied, for it may have a sector that can't be read.
        if (!isGone)
            rename(path, aside);
        rename(successor, path);
        return damage;
    }
}
