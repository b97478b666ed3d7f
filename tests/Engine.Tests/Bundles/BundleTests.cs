using System.Security.Cryptography;

namespace Engine.Tests.Bundles;

public sealed class BundleTests : IDisposable
{
    private readonly ECDsa key = ECDsa.Create(ECCurve.NamedCurves.nistP256);

    private string PublicKey => Convert.ToBase64String(key.ExportSubjectPublicKeyInfo());

    public void Dispose() => key.Dispose();

    [Fact]
    public void AssetsComeBackByName()
    {
        byte[] data = new BundleWriter().Add("Zed", "text", [1, 2]).Add("alpha", "picture", []).Add("Main", "text", [3]).ToBytes(key);

        Bundle bundle = Bundle.Open(data, PublicKey);

        Assert.Equal(["Zed", "alpha", "Main"], bundle.Names);
        Assert.Equal("Zed", bundle.MainAsset);
        Assert.Equal([3], bundle.Read("MAIN"));
        Assert.Empty(bundle.Read("alpha")!);
        Assert.Equal("picture", bundle.KindOf("Alpha"));
        Assert.Null(bundle.Read("none"));

        bundle.Unload();
        Assert.Null(bundle.Read("main"));
    }

    [Fact]
    public void NoPartOfABundleCanBeMissingOrChanged()
    {
        byte[] data = new BundleWriter().Add("a", "text", [1, 2, 3]).Add("b", "text", [4]).ToBytes(key);

        for (int i = 0; i < data.Length; i++)
        {
            byte[] changed = [.. data];
            changed[i] ^= 0x10;
            Assert.Throws<InvalidDataException>(() => Bundle.Open(changed, PublicKey));
            Assert.Throws<InvalidDataException>(() => Bundle.Open(data[..i], PublicKey));
        }
    }

    [Fact]
    public void OnlyTheRightSignatureCounts()
    {
        using ECDsa stranger = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        BundleWriter writer = new BundleWriter().Add("a", "text", [1]);

        Assert.Throws<InvalidDataException>(() => Bundle.Open(writer.ToBytes(stranger), PublicKey));
        Assert.Throws<InvalidDataException>(() => Bundle.Open(writer.ToBytes(), PublicKey));
        Assert.Equal([1], Bundle.Open(writer.ToBytes()).Read("a"));
    }
}
