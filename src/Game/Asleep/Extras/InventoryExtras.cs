namespace Game.Asleep.Extras;

/// <summary>What the classes of Inventory could do besides.</summary>
public static class InventoryExtras
{
    extension(CommonReward cell)
    {
        /// <summary>Lets another cell show the same entry.</summary>
        public void AssignTo(CommonReward other, bool showNumber, bool showName, bool showBackground) =>
            other.SetContentCustomly(cell.Data, showNumber, showName, showBackground);

        public void SetCollisionActive(bool isOn) => cell.Get<TouchBox>()?.On = isOn;
    }

    extension(CommonSimpleItem cell)
    {
        public void NoContent() => cell.SetContent(0, 0, 0);
    }

    extension(ProgressItem cell)
    {
        public void SetProgressBarIcon(Color chosen, Color reached)
        {
            cell.sprProgress.Color = chosen;
            cell.sprOwnProgress.Color = reached;
        }
    }

    extension(ItemProxy)
    {
        public static bool isSpecialItem(int specialType) => specialType == SpecialItemType.SubscriptionBox;
    }

    extension(ItemVO)
    {
        /// <summary>Whether an id is one of a chest.</summary>
        public static bool IsChestBox(int itemId) => itemId is (>= 1001 and <= 1500) or (>= 15000 and <= 18000);
    }

    extension(ItemVO item)
    {
        public string GetCostType() => item.normalCost?.Split(':')[0] ?? "";
    }

    extension(ItemSellView view)
    {
        public void SetItemCost(int itemId) => view.ota_itemCost.ShowItem(itemId);
    }

    extension(BaseRewardsVO rewards)
    {
        /// <summary>The item strings; null when there are none.</summary>
        public string[]? ConvertToCommonRewardString() => string.IsNullOrEmpty(rewards.reward) ? null : rewards.reward.Split(',');
    }

    extension(RewardBaseVO reward)
    {
        /// <summary>-1 when this is no stamina. The other two counts work alike.</summary>
        public int GetVApCount() => reward.IsVAp ? reward.count : -1;

        public int GetVBpCount() => reward.IsVBp ? reward.count : -1;

        public int GetFriendPointCount() => reward.IsFriendPoint ? reward.count : -1;
    }
}
