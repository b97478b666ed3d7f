namespace Game.Vip.Ladder;

/// <summary>The tutorial's gift of VIP time, to use at once or to keep.</summary>
public sealed class VipFteDialog : Component
{
    private const float CloseDelay = 0.3f;

    public Picture ClanAvatar = null!;
    public CommonReward reward = null!;

    private int itemId;
    private int itemCount;

    public void showDialog()
    {
        if (GDSProxy.Instance.gdsVO?.VIPFteItemInfo is not [var id, var count, ..])
        {
            Log.Error("The static data names no gift for the VIP tutorial.");
            return;
        }

        (itemId, itemCount) = (id, count);
        SetActive(true);
        ClanAvatar.Path = "FTE/head_" + Utils.IntToString(PlayerInfoProxy.GetPlayerInfo()?.clan ?? 1);
        reward.SetContentCustomly(QuestRewardNewVO.Of(GDS_TYPE.T_ITEM, id, count));
    }

    private void onUseNow()
    {
        CommonProxyProvider.ItemProxy?.UseItem(itemId, itemCount, VIPProxy.Instance.GetVIPPacksList);
        CallLater(() => SetActive(false), CloseDelay);
    }

    private void onKeepIt()
    {
        SetActive(false);
        VIPProxy.Instance.GetVIPPacksList();
    }
}
