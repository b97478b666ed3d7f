namespace Game.Player;

/// <summary>What the player has, for labels and screens that always show it as it is.</summary>
public static class Means
{
    /// <summary>The colour of a price or a level that the player doesn't have.</summary>
    public static readonly Color Lacking = Color.Parse("#FF7A6B");

    private static (PlayerInfo?, int) State => (PlayerInfoProxy.GetPlayerInfo(), CommonProxyProvider.ItemProxy?.Changes ?? 0);

    /// <summary>For what depends on many of the player's values or items: shows it, and again after each change of any.</summary>
    public static void FollowMeans(this Component part, Action show) => part.Follow(static () => State, _ => show());

    extension(Label label)
    {
        /// <param name="currency">As prices name it: "gold", "friendpoint", "item:4".</param>
        /// <param name="isHeldBack">Whether some is still on its way to the label.</param>
        public void Counts(string currency, Func<bool>? isHeldBack = null) =>
            label.Follow(() => PlayerInfoProxy.Instance?.GetResourceByName(currency) ?? 0, label.ShowNumber, isHeldBack);

        /// <param name="item">Which item it is now.</param>
        /// <param name="isHeldBack">Whether some are still on their way to the label.</param>
        public void Counts(Func<int> item, Func<bool>? isHeldBack = null) =>
            label.Follow(() => CommonProxyProvider.ItemProxy?.GetItemCount(item()) ?? 0, label.ShowNumber, isHeldBack);

        /// <summary>The player's cards and the room for them.</summary>
        public void CountsCards() =>
            label.Follow(
                PlayerInfoProxy.GetPlayerInfo, player => label.Text = player == null ? "" : DeckStatus.CountOf(player.curCard, player.maxCard));

        private void ShowNumber(int count) => label.Text = Utils.IntToString(count);
    }
}
