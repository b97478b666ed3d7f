using Artwork.Sounds;

namespace Game.Tests.Assets.Audio;

public class SoundNameTests
{
    [Fact]
    public void EverySoundHasARecipe()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(folder.FullName, "Valmoor.slnx")))
            folder = folder.Parent!;

        var maker = new SoundMaker([Path.Combine(folder.FullName, "src", "Artwork", "Resources")]);
        var names = typeof(SoundName).GetFields().Where(field => !field.Name.EndsWith("_ROOT")).Select(field => (string)field.GetRawConstantValue()!);
        Assert.Empty(names.Except(maker.Names));
    }
}
