namespace Game.Home.Tutorial;

// The lines, and the marks on the card that flash with them.
public partial class FactionDescView
{
    private const float FlashSeconds = 0.5f;
    private const int FlashesPerLine = 2;

    private static readonly (string Tag, string Text)[] Lines =
    [
        ("fte_faction_stage_1", "fte.desc.faction"),
        ("fte_faction_stage_2", "fte.desc.star"),
        ("fte_faction_stage_3", "fte.desc.cost"),
        ("fte_faction_stage_4", "fte.desc.evolve"),
        ("fte_faction_stage_5", "fte.desc.level"),
        ("fte_faction_stage_6", "fte.desc.hpAtk"),
    ];

    /// <summary>One for each line.</summary>
    public List<EXT_PrintWriter> descLable = [];

    private readonly Dictionary<string, List<Widget>> objectCache = [];
    private int currStep;
    private int currPrinterIndex = -1;

    /// <summary>Empties the lines and finds the marks, shown or hidden from now on.</summary>
    private void ResetAllMark(bool on)
    {
        currPrinterIndex = -1;
        for (int i = 0; i < Lines.Length; i++)
        {
            descLable[i].SetEmpty();
            if (!objectCache.TryGetValue(Lines[i].Tag, out var marks))
                objectCache[Lines[i].Tag] = marks = FindMarks(Lines[i].Tag);
            foreach (var mark in marks)
            {
                mark.Color = Color.White;
                mark.SetActive(on);
            }
        }
    }

    private List<Widget> FindMarks(string tag) => [.. Object.GetAll<Widget>(hiddenToo: true).Where(widget => widget.Object.Tag == tag)];

    private void Flash()
    {
        int line = currStep / FlashesPerLine;
        if (line >= Lines.Length)
            return;
        if (line != currPrinterIndex)
        {
            descLable[line].SetText(DataStr.getString(Lines[line].Text));
            currPrinterIndex = line;
        }

        bool isFirst = true;
        foreach (var mark in objectCache[Lines[line].Tag])
        {
            mark.SetActive(true);
            Tween.StopAll(mark.Object);
            mark.Color = Color.White;
            var fading = Tween.Fade(mark.Object, 0, FlashSeconds).Loops(FlashesPerLine, pingPong: true);
            if (isFirst)
                fading.OnDone(FlashCallBack);
            isFirst = false;
        }
    }

    private void FlashCallBack()
    {
        if (!descRoot.Shown || currStage != Stage.Explaining)
            return;
        currStep++;
        Flash();
    }

    private void ShowAll()
    {
        StopFlash();
        for (int i = 0; i < Lines.Length; i++)
        {
            descLable[i].SetText(DataStr.getString(Lines[i].Text));
            descLable[i].Finish();
        }
    }

    private void StopFlash()
    {
        foreach (var mark in objectCache.Values.SelectMany(static marks => marks))
        {
            Tween.StopAll(mark.Object);
            mark.Color = Color.White;
            mark.SetActive(true);
        }
    }
}
