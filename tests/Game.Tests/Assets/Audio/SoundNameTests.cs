using Artwork.Sounds;

namespace Game.Tests.Assets.Audio;

public sealed class SoundNameTests
{
    [Fact]
    public void EverySoundHasARecipe()
    {
        var maker = new SoundMaker([SourceTree.PathOf("src/Artwork/Resources")]);
        var names = typeof(SoundName).GetFields().Where(field => !field.Name.EndsWith("_ROOT")).Select(field => (string)field.GetRawConstantValue()!);
        Assert.Empty(names.Except(maker.Names));
    }
}
