using Artwork.Sounds;

namespace Game.Tests.Assets;

public class SoundNameTests
{
    [Fact]
    public void EverySoundHasARecipe()
    {
        var maker = new SoundMaker(Resources.Folders);
        var names = typeof(SoundName).GetFields().Where(field => !field.Name.EndsWith("_ROOT")).Select(field => (string)field.GetRawConstantValue()!);
        Assert.Empty(names.Except(maker.Names));
    }
}
