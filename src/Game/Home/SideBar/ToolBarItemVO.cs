using System.Globalization;

namespace Game.Home.SideBar;

/// <summary>A button of the side tool bar.</summary>
public sealed class ToolBarItemVO
{
    public string? color;

    /// <summary>The key of its caption.</summary>
    public string? context;

    public string? iconSprite;

    /// <summary>Three numbers joined by commas. So is the scale.</summary>
    public string? iconPosition;

    public string? iconScale;

    /// <summary>What the button opens.</summary>
    public string? moduleName;

    public string? moduleParam;

    /// <summary>The place in the column, in steps of a button from the top.</summary>
    public float position;

    /// <summary>The name by which screens find the button.</summary>
    public string? tag;

    /// <summary>The back key presses the button.</summary>
    public bool isEscapeResponse;

    /// <summary>See <see cref="TouchBox.LeadsOn"/>.</summary>
    public bool leadsOn;

    public bool iconMode;
    public string? sfxName;

    /// <summary>1 for a button that can show a number.</summary>
    public int needTip;

    public Vector3 IconPosition => ParseVector(iconPosition, new Vector3(0.5f, 0, 0));

    /// <summary>Zero for the icon's natural size.</summary>
    public Vector3 IconScale => ParseVector(iconScale, Vector3.Zero);

    public enum ButtonColor
    {
        none = 0,
        gray = 1,
        blue = 2,
        red = 3,
        green = 4,
        yellow = 5,
        orange = 6,
    }

    private static Vector3 ParseVector(string? text, Vector3 otherwise) =>
        text?.Split(',') is [var x, var y, var z, ..]
            ? new Vector3(ParseNumber(x), ParseNumber(y), ParseNumber(z))
            : otherwise;

    private static float ParseNumber(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float number) ? number : 0;
}
