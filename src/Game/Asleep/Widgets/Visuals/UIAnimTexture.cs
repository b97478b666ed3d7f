namespace Game.Asleep.Widgets.Visuals;

/// <summary>Shows one cell of a sheet after another, without end.</summary>
public class UIAnimTexture : Picture
{
    /// <summary>The sheet's columns and rows, read from the top left, row by row.</summary>
    public int nWidthFrame = 8;

    public int nHeightFrame = 8;

    /// <summary>Cells a second.</summary>
    public int nFrameRate = 8;

    private float timeElapse;
    private int currFrame;

    /// <summary>Shows a built-in sheet; nothing when there is none of that path.</summary>
    public void setTexturePath(string? path, bool autoSize = false) =>
        Utils.SetTexture(this, path, topLeft: false, makePixelPerfect: false);

    /// <summary>Goes back to the first cell.</summary>
    public void Rewind()
    {
        currFrame = 0;
        ShowCell();
    }

    protected override void Created() => ShowCell();

    protected override void FixedStep()
    {
        timeElapse += Clock.FixedStep;
        float cellTime = 1f / nFrameRate;
        if (timeElapse <= cellTime)
            return;
        timeElapse -= cellTime;
        currFrame++;
        ShowCell();
    }

    private void ShowCell()
    {
        int columns = Math.Max(nWidthFrame, 1);
        int rows = Math.Max(nHeightFrame, 1);
        currFrame %= columns * rows;
        float left = currFrame % columns / (float)columns;
        float bottom = (rows - 1 - currFrame / columns) / (float)rows;
        UvRect = new Box2(left, bottom, left + 1f / columns, bottom + 1f / rows);
    }
}
