namespace Game.Home.Tutorial;

/// <summary>A step of the tutorial: what starts it, what it lights up and says, and what ends it.</summary>
public sealed class FTEStepVO
{
    private const float EdgeMargin = 100;

    public string? stepID;

    /// <summary>Any of these messages starts the step.</summary>
    public List<string>? triggerEvents;

    /// <summary>The name of the object to click.</summary>
    public string? hintObject;

    /// <summary>The tag of the objects to click.</summary>
    public string? hintObjectTag;

    /// <summary>Which of the objects with the tag to click; empty for all.</summary>
    public string? tagIndex;

    /// <summary>Growth and shift of the frame around the object, in x and y.</summary>
    public float[]? expandHintRect;

    public float[]? offsetHintRect;

    /// <summary>The frame's sprite.</summary>
    public string? highlightSprite;

    /// <summary>More objects to light up: tags, or names that hold a "*".</summary>
    public List<string>? hintObjectLight;

    /// <summary>The tag of objects that are lit without a frame.</summary>
    public string? lightenObjectTag;

    /// <summary>Which of the objects with that tag are lit; empty for all.</summary>
    public string? lightenTagIndex;

    /// <summary>Where the arrow stands: 0 where there is room, 2 above, -2 below, else left or right.</summary>
    public int arrowDir;

    /// <summary>The key of the guide's text.</summary>
    public string? hintMsg;

    /// <summary>The keys of further lines.</summary>
    public List<string>? hintMsgSupplement;

    /// <summary>Show the guide's head.</summary>
    public bool hintHead = true;

    /// <summary>The card to show in place of the head.</summary>
    public string fteRewardCardID = "";

    /// <summary>Seconds before the object is lit.</summary>
    public float delay;

    /// <summary>Don't darken the rest of the screen.</summary>
    public bool clearMaskColor;

    /// <summary>The module to open at the end.</summary>
    public string? gotoModule;

    /// <summary>The name of an object whose click ends the step, without a frame.</summary>
    public string? clickfinish;

    /// <summary>The name of an object that gets a hole in the mask.</summary>
    public string? holemask;

    /// <summary>A notification to send at the end, and its body.</summary>
    public List<string>? sendCommandsWhileExit;

    /// <summary>The object is to be dragged.</summary>
    public bool IsDraging;

    /// <summary>A tap on what is to be dragged does the same.</summary>
    public bool takesTap;

    /// <summary>Seconds before a hand shows how.</summary>
    public float dragAnimDelay = 1;

    /// <summary>Currencies to explain: a picture and a text key each, joined by "-".</summary>
    public List<string>? hintcurrency;

    public string? currencytitle;

    /// <summary>A click on the guide ends the step even if there is an object to click.</summary>
    public bool forceClickMsg;

    /// <summary>The guide's place from the centre of the screen.</summary>
    public float[]? tipsPos;

    public bool showSecretary;

    /// <summary>Where the hand starts, from the object's centre.</summary>
    public float[]? fromDeltPos;

    /// <summary>How far the hand drags.</summary>
    public float[]? dragDeltPos;

    /// <summary>The click ends the step, but doesn't reach the object.</summary>
    public bool notTrigerGame;

    /// <summary>The variant of the tutorial that has the step; -1 for all.</summary>
    public int fte_350 = -1;

    /// <summary>By clan, the files with the answers that stand in for the server's during the step.</summary>
    public Dictionary<string, List<string>>? serverData;

    /// <summary>What those files hold: by clan and action, the text of the answer.</summary>
    [NotOnWire] public Dictionary<string, Dictionary<string, string>> stepServerData = [];

    /// <summary>The screen guides the player itself.</summary>
    public bool independentUI;

    /// <summary>The size of the text's background.</summary>
    public float[]? textBgScale;

    public float[] arrowScale = [314, 70];

    /// <summary>The first click only completes the text.</summary>
    public bool firstClickFinish;

    /// <summary>A click anywhere counts as one on the guide.</summary>
    public bool tipCliderFullScreen;

    /// <summary>A notification to send when the step is finished.</summary>
    public string? stepStartNoticeEvent;

    /// <summary>The way of the hand from a place on the screen. It never leaves the screen, so a long one ends near the edge.</summary>
    public Vector2 DragWayFrom(Vector2 start)
    {
        var way = FTEContentView.ToVector(dragDeltPos);
        return way with { X = Math.Clamp(start.X + way.X, EdgeMargin, Screen.Width - EdgeMargin) - start.X };
    }
}
