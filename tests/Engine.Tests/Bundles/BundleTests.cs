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

        var bundle = Bundle.Open(data, PublicKey);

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
    public void AssetsAreWhatTheirKindSaysAndPicturesGoWithTheBundle()
    {
        using var image = SkiaSharp.SKImage.Create(new SkiaSharp.SKImageInfo(3, 2));
        byte[] picture = image.Encode().ToArray();
        byte[] data = new BundleWriter()
            .Add("flower", AssetKind.Picture, picture)
            .Add("bell", AssetKind.Sound, WaveFile.Write(new SoundClip("bell", 1, [1, 2, 3])))
            .Add("note", AssetKind.Text, "hallo"u8.ToArray())
            .Add("board", AssetKind.View, "<group/>"u8.ToArray())
            .Add("broken", AssetKind.Sound, [1])
            .ToBytes();
        var bundle = Bundle.Open(data);
        var other = Bundle.Open(data);

        var flower = bundle.Texture("Flower")!;
        Assert.Equal((3, 2), (flower.Width, flower.Height));
        Assert.Same(flower, bundle.Load("flower"));
        Assert.Equal(3, bundle.Sound("bell")!.Frames);
        Assert.Equal("hallo", bundle.Text("note"));
        Assert.Equal("board", bundle.Template("board")!.Name);
        Assert.Null(bundle.Texture("note"));
        Assert.Null(bundle.Sound("broken"));

        bundle.Unload();
        Assert.True(flower.IsDiscarded);
        var kept = other.Texture("flower")!;
        other.Unload(keepsAssets: true);
        Assert.False(kept.IsDiscarded);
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
        using var stranger = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var writer = new BundleWriter().Add("a", "text", [1]);

        Assert.Throws<InvalidDataException>(() => Bundle.Open(writer.ToBytes(stranger), PublicKey));
        Assert.Throws<InvalidDataException>(() => Bundle.Open(writer.ToBytes(), PublicKey));
        Assert.Equal([1], Bundle.Open(writer.ToBytes()).Read("a"));
    }
}
