namespace Game.GuildWar.Bases;

/// <summary>The hours at which the guild can fight, in UTC, as a dialog. The guild's hall has the same choice as a tab.</summary>
public sealed class GvGSelectTimeView : DropDownItem
{
    public Grid timeListRoot = null!;
    public ServerSelectItem checkBoxPrefab = null!;

    private readonly List<ServerSelectItem> timeList = [];
    private string? currentSelectId;

    public override string GetName() => ApplicationFacade.MODULE_GVG_SELECT_TIME;

    public override void SetContent(object? content)
    {
        if (content is not GvGGetTimeVO { optionalTimes: { } times } reply)
            return;
        while (timeList.Count < times.Count)
        {
            var row = checkBoxPrefab.Copy(timeListRoot.Object);
            row.box.Group = timeListRoot.Object;
            row.selectedHandler += id => currentSelectId = id;
            timeList.Add(row);
        }

        foreach (var (time, row) in times.Zip(timeList))
        {
            row.SetContent(Utils.IntToString(time.timeId), Utils.IntToString(time.time));
            if (time.timeId == reply.selectedTimeId)
                row.MarkAsSelected();
        }

        timeListRoot.Reposition();
    }

    private void OnClickedConfirm()
    {
        if (currentSelectId != null)
            GvGProxy.Instance?.SelectTime(currentSelectId);
    }
}
