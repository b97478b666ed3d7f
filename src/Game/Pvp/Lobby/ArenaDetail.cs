namespace Game.Pvp.Lobby;

/// <summary>What an arena demands, and its description. Demands that the player doesn't meet blink.</summary>
public sealed class ArenaDetail : ArenaDialog
{
    private const float BlinkSeconds = 0.5f;
    private const float DescriptionGap = 30;

    public Label title = null!;
    public ScrollPanel panel = null!;
    public ViewObject dragPanelContent = null!;
    public Label arenaReqLabelPrefab = null!;

    private SmallArenaVO? vo;

    public static void DoTwinkling(ViewObject line, bool blinks)
    {
        var tween = line.GetOrAdd<TweenAlpha>();
        (tween.From, tween.To, tween.Style, tween.Duration) = (0, 1, TweenStyle.PingPong, BlinkSeconds);
        tween.On = blinks;
        if (blinks)
        {
            tween.ResetToStart();
            tween.PlayForward();
            return;
        }

        tween.Stop();
        line.Get<Label>()?.Alpha = 1;
    }

    public void setContent(SmallArenaVO arena) => vo = arena;

    public void show()
    {
        SetActive(true);
        title.Text = DataStr.getString("arena.details.title", vo?.name);
        dragPanelContent.DestroyChildren();

        float y = 0;
        foreach (var demand in vo?.limit ?? [])
        {
            if (demand.GetText() is not { } text)
                continue;
            var line = AddLine(text, y);
            DoTwinkling(line.Object, demand.locked);
            y -= line.RelativeSize.Y * line.LocalScale.Y;
        }

        AddLine(vo?.desc ?? "", y < 0 ? y - DescriptionGap : 0);
        panel.ResetPosition();
    }

    private Label AddLine(string text, float y)
    {
        var line = arenaReqLabelPrefab.Copy(dragPanelContent, new Vector3(0, y, 0));
        line.LocalScale = arenaReqLabelPrefab.LocalScale;
        line.Text = text;
        return line;
    }
}
