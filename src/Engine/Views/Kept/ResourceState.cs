using System.Globalization;
using System.Reflection;
using System.Security.Cryptography;
using System.Text;

namespace Engine.Views.Kept;

/// <summary>Tells whether anything changed that a view is made of: its file, looks, pictures' measures, classes.</summary>
internal static class ResourceState
{
    public static string Describe(params ReadOnlySpan<Assembly> makers)
    {
        var state = new StringBuilder();
        state.Append(CultureInfo.InvariantCulture, $"{Screen.Width} {Screen.Height}");
        foreach (var part in makers)
            state.Append(CultureInfo.InvariantCulture, $" {part.ManifestModule.ModuleVersionId}");
        foreach (var known in Resources.Index.All)
        {
            for (var file = known; file != null; file = file.Next)
            {
                var info = new FileInfo(file.FullPath);
                state.Append(CultureInfo.InvariantCulture, $"\n{file.FullPath} {info.LastWriteTimeUtc.Ticks} {info.Length}");
            }
        }

        return Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(state.ToString())));
    }
}
