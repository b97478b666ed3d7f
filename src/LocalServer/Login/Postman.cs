using System.Text;
using LocalServer.Storage;

namespace LocalServer.Login;

/// <summary>
/// Brings letters to players' e-mail addresses. A server at home has no mail service, and its players read its data folder:
/// the last letter lies there.
/// </summary>
internal sealed class Postman(ServerOptions options, FileKeeper files)
{
    private const string File = "letter.txt";

    public bool CanSend => options.SendLetter != null || options.DataFolder != null;

    /// <summary>The folder with the letter where no mail service takes it along.</summary>
    public string? Folder => options is { SendLetter: null, DataFolder: { } folder } ? Path.GetFullPath(folder) : null;

    public void Send(string address, string text)
    {
        if (options.SendLetter != null)
        {
            options.SendLetter(address, text);
            return;
        }

        byte[] letter = Encoding.UTF8.GetBytes(text);
        files.Write(File, () => letter);
        options.Log($"A letter for a player lies in the data folder as {File}.");
    }
}
