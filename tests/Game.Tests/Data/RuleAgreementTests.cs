using System.Runtime.CompilerServices;
using LocalServer.Events.Boat;
using LocalServer.Events.Festivals;
using LocalServer.Guild.Members;
using LocalServer.Inventory;
using LocalServer.Inventory.Equipment;
using LocalServer.Login;
using LocalServer.MiniGames.Bingo;
using LocalServer.MiniGames.Slots;
using LocalServer.MiniGames.Snow;
using LocalServer.Pace;
using LocalServer.Pvp.Leagues;
using LocalServer.Shop.Subscriptions;
using LocalServer.Social.Invites;
using LocalServer.Upgrades;

namespace Game.Tests.Data;

/// <summary>Rules of the server that the client knows by heart. Whoever changes one of these figures changes it on both sides.</summary>
public sealed class RuleAgreementTests : DataTest
{
    [Fact]
    public void ClientAndServerAgreeOnFiguresThatBothHave()
    {
        Same(PaymentDetailView.MonthlyGemsADay, MonthlyCard.GemsADay);
        Same(PaymentDetailView.MonthlyDays, MonthlyCard.Days);
        Same(CardFoilView.UnlockLevel, Unlocks.LevelOf(Feature.Foil));
        Same(VIPSwitchTabItem_Intro.MAX_VIP_LV, ServerWorld.VipLevels.Count);

        Same(PasswordRule.Shortest, Password.Shortest);
        Same(FriendRewardsMediator.friendcodeLength, Invitations.CodeLength);
        Same(GuildCreateView.ShortestName, Joining.ShortestName);
        Same(GuildCreateView.LongestName, Joining.LongestName);

        Same(EnhanceView.MaxSacrificesCount, EnhanceActions.MostFeeders);
        Same(FollowerSlot.MAX_CARD, EnhanceActions.MostFeeders);
        Same(EnhanceView.AutoEnhanceMaxSacrificesCount, EnhanceActions.MostChainFeeders);
        Same(EvolveChain.MostUnits, EnhanceActions.MostChainUnits);
        Same(CardUtility.LevelsAboveMax, Evolving.ChainLevelsAbove);
        Same(MagicBoatMergeView.mergeNeedCount, MagicBoat.CardsPerFusion);
        Same(BuyMultiItemView.MostCount, ItemActions.MostAtOnce);
        Same(CardEmbedView.MostFused, ItemActions.MostToFuse);
        Same(EquipmentProxy.MostTorches, Torches.Most);

        Same(SlotMachineView.MostBet, SlotActions.MostBet);
        Same(SlotMachineView.BetStep, SlotActions.LeastBet);
        Same(CardsBingoModule.cellColumns, BingoBoard.Side);
        Same(FestivalFlipVO.Tiles, FestivalBoard.Tiles);
        Same(SnowballFightModule.BattleFieldRow, SnowBoard.Rows);
        Same(SnowballFightModule.BattleFieldColumn, SnowBoard.Columns);
        Same(SnowballFightModule.MaxAtkSequenceCount, SnowArsenal.Throws);
        Same(WheelWarDeckEditVO.Groups, WheelWarGroups.Groups);
    }

    private static void Same(int client, int server, [CallerArgumentExpression(nameof(client))] string name = "") =>
        Assert.True(client == server, $"{name} is {client}, but the server has {server}.");
}
