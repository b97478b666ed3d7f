using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;

namespace LocalServer.World;

/// <summary>A version number that changes with the content, so that an edit renews what clients have cached.</summary>
public static class ContentVersion
{
    public static int Of(string content) =>
        BinaryPrimitives.ReadInt32LittleEndian(SHA256.HashData(Encoding.UTF8.GetBytes(content))) & int.MaxValue;
}
