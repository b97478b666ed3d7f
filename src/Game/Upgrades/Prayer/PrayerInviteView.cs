namespace Game.Upgrades.Prayer;

/// <summary>The guild mates to ask for a candle; whoever was here last comes first.</summary>
public sealed class PrayerInviteView : Component, IShowView
{
    private const int Rows = 12;

    public ViewObject membersItemPrefab = null!;
    public RecyclingList wrapContent = null!;

    private PrayerMembers[] allMembers = [];
    private int inviteTimes;

    [SetByCode, NotCopied]
    public Action<bool>? OnShow { get; set; }

    [SetByCode, NotCopied]
    public int InviteTimes
    {
        get => inviteTimes;
        set
        {
            inviteTimes = value;
            foreach (var row in wrapContent.GetItemListComponents<MembersItemView>() ?? [])
                row.SetContent(row.memberVo, value > 0);
        }
    }

    public void SetContent(InviteMembersVo members)
    {
        allMembers = [.. members.allMembers.OrderByDescending(member => member.lastLogin)];
        for (int i = 0; i < allMembers.Length; i++)
            allMembers[i].rank = i + 1;
        inviteTimes = members.inviteTimes;
        ResetRows();
    }

    public void ShowView(bool show)
    {
        SetActive(show);
        OnShow?.Invoke(show);
    }

    protected override void Created()
    {
        wrapContent.OnItemCreate = row => row.Get<MembersItemView>()!.OnInviteClick = OnItemInviteClick;
        wrapContent.OnItemCreateDone = ResetRows;
        wrapContent.OnItemMoved = FillRow;
        wrapContent.InitItem(membersItemPrefab, Rows);
    }

    private void ResetRows()
    {
        wrapContent.SetMaxCount(allMembers.Length);
        wrapContent.ResetPosition(true);
        for (int i = 0; i < wrapContent.ItemList.Count; i++)
            FillRow(wrapContent.ItemList[i], i);
    }

    private void FillRow(ViewObject row, int index) => row.Get<MembersItemView>()!.SetContent(allMembers.ElementAtOrDefault(index), inviteTimes > 0);

    private void OnItemInviteClick(MembersItemView row, PrayerMembers member) =>
        new ConfirmationVO(CardPrayerView.CountText(LocalizationKey.PRAYER_INFO_REQUEST_TIMES, inviteTimes), "", ConfirmationVO.BUTTON_OK_CANCEL)
            .SetOkClickHandler(() =>
            {
                member.canInvite = 0;
                row.SetContent(member, inviteTimes > 0);
                ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_PRAYER_SEND_INVITE, member, NotificationType.SEND_REQUEST);
            })
            .ShowConfirmView();

    private void OnClose() => ShowView(false);
}
