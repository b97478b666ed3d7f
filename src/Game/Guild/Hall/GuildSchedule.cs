namespace Game.Guild.Hall;

/// <summary>The hours at which the guild can fight on the battleground. Leader and officers choose one.</summary>
public sealed class GuildSchedule : BaseMainPageView
{
    public TimeItem timePrefab = null!;
    public Table timeListContainer = null!;
    public PictureButton btnChange = null!;
    public Label ltitle = null!;
    public Label timeTip = null!;

    private GuildVO? guildVO;
    private int selectedId;

    public override void SetContent(GuildVO guild)
    {
        guildVO = guild;
        UpdateSchedule();
    }

    public void UpdateSchedule()
    {
        timeTip.SetActive(false);
        timeListContainer.Object.DestroyChildren();
        var times = guildVO?.timeInfo;
        btnChange.isEnabled = times != null && guildVO?.guildInfo?.IsLeaderOrOfficer == true;
        var inForce = times?.GetCurrentTimeVO();
        selectedId = inForce?.timeId ?? 0;
        ltitle.Text = inForce == null ? DataStr.getString("guild.schedule.none") : TextOf("gvg.guildMainPageSchedule.text.info", inForce);

        foreach (var time in (times?.optionalTimes ?? []).OrderBy(LocalTime))
        {
            var row = timePrefab.Copy(timeListContainer.Object);
            row.box.Group = timeListContainer.Object;
            row.SetContent(time.timeId, TextOf("gvg.guildMainPageSchedule.text.localtime", time), time.timeId == selectedId, btnChange.isEnabled);
            row.selectedAction = timeId => selectedId = timeId;
        }

        timeListContainer.Reposition();
    }

    /// <param name="wasChosen">The reply answers a choice, not just a question.</param>
    public void OnTimeChange(GvGGetTimeVO reply, bool wasChosen)
    {
        guildVO?.timeInfo?.selectedTimeId = reply.selectedTimeId;
        UpdateSchedule();
        timeTip.SetActive(wasChosen);
    }

    private static string TextOf(string key, GvGTimeVO time) => DataStr.getString(key, Utils.ts2HMTime(LocalTime(time)));

    /// <summary>Seconds since the player's midnight. Some zones are half an hour off.</summary>
    private static int LocalTime(GvGTimeVO time) =>
        (time.time * Utils.secondsPerHour + (int)Clock.Now.Offset.TotalSeconds + Utils.secondsPerDay) % Utils.secondsPerDay;

    private void OnConfirmClick()
    {
        if (guildVO?.timeInfo is { } times && selectedId != times.selectedTimeId)
            GvGProxy.Instance?.SelectTime(Utils.IntToString(selectedId));
    }
}
