using System.Security.Cryptography;
using System.Text;

namespace Game.Asleep.Digests;

public static class Crypto
{
    public static byte[] CreateKey(string str) => Encoding.UTF8.GetBytes(str);

    public static byte[] RandomBytes(int length) => RandomNumberGenerator.GetBytes(length);
}
