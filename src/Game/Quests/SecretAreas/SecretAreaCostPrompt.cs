namespace Game.Quests.SecretAreas;

/// <summary>What a new run costs and may bring.</summary>
public sealed class SecretAreaCostPrompt : Component
{
    public CommonReward itemCost = null!;
    public List<CommonReward> itemsDrop = [];
    public Label labelRemainTimes = null!;
    public PictureButton buttonEnter = null!;

    [SetByCode] public IActionHandler? actionHandler;

    public void SetContent(SecretAreaEntranceVO status)
    {
        itemCost.SetContentCustomly(QuestRewardNewVO.Of(GDS_TYPE.T_ITEM, status.ticket_id, status.reset_need_ticket));
        foreach ((int index, var slot) in itemsDrop.Index())
        {
            int item = status.show_drops?.ElementAtOrDefault(index) ?? 0;
            slot.SetActive(item > 0);
            if (item > 0)
                slot.SetContentCustomly(QuestRewardNewVO.Of(GDS_TYPE.T_ITEM, item, 0), showNumber: false);
        }

        labelRemainTimes.Text = DataStr.getString("SecretArea.window.04", $"{status.attend_times}/{status.can_attend}");
        buttonEnter.isEnabled = status.attend_times < status.can_attend;
    }

    protected override void Enabled() => MainContainer.ShowScreenMask(true, owner: this);

    private void OnClose() => actionHandler?.handleAction(SecretAreaConstants.AC_ENTRANCE_PROMPT_POP);

    private void OnEnter()
    {
        OnClose();
        actionHandler?.handleAction(SecretAreaConstants.AC_ENTRANCE_CLICK_ENTER);
    }
}
