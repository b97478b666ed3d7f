namespace Engine.Tests.Drawing;

public sealed class EffectTests : DrawingTest
{
    [Fact]
    public void DissolvingBurnsMoreAndMoreAway()
    {
        var picture = Show<Picture>(0, 0, 100, 100);
        var material = Material.Find("Widget/Dissolve")!;
        material.MainTexture = Pictures.Find("red");
        picture.Material = material;
        var left = new List<int>();
        foreach (float factor in new[] { 0f, 0.3f, 0.7f, 1f })
        {
            material.SetFloat("_Factor", factor);
            Draw();
            left.Add(Enumerable.Range(0, 100 * 100).Count(i => At(i % 100, i / 100) != Black));
        }

        Assert.Equal((10000, 0), (left[0], left[3]));
        Assert.InRange(left[1], 6500, 9000);
        Assert.InRange(left[2], 2000, 4500);
    }

    [Fact]
    public void ACrestShowsItsPartsInItsColoursOnceItIsComplete()
    {
        Source.Add("white", 40, 40);
        var picture = Show<Picture>(0, 0, 80, 80);
        var material = Material.Find("Crest")!;
        picture.Material = material;
        material.SetTexture("_BaseTex", Pictures.Find("white"));
        material.SetColor("_BaseColor", new Color(0.5f, 0, 0));
        material.MainTexture = Pictures.Find("blue");
        Draw();
        Assert.Equal(Black, At(5, 5));
        material.SetFloat("_Alpha", 1);
        Draw();
        Assert.InRange(At(5, 5).Red, 127, 128);
        Assert.Equal(Blue, At(40, 40));
    }

    [Fact]
    public void TheFoilsShineMovesOnlyNowAndThen()
    {
        ShowSprite("red", 0, 0, 100, 100);
        var foil = Show<Picture>(0, 0, 100, 100);
        foil.Material = Material.Find("Foil_cover")!;
        foil.Texture = Pictures.Find("blue");
        foil.Material.SetFloat("_Switch", 1);
        int shining = 0;
        int drawings = 0;
        for (int i = 0; i < 90; i++)
        {
            Frames();
            if (!Display.NeedsDrawing)
                continue;
            Draw();
            drawings++;
            if (Enumerable.Range(0, 100).Any(x => At(x, 50) != Red))
                shining++;
        }

        Assert.InRange(shining, 20, 40);
        Assert.InRange(drawings, shining, 45);
        foil.Material.SetFloat("_Switch", 0);
        Draw();
        Assert.False(Display.NeedsDrawing);
    }
}
