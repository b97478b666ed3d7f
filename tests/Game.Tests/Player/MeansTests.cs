namespace Game.Tests.Player;

public sealed class MeansTests : ClientTest
{
    private static readonly string[] Currencies = ["gold", "friendpoint", "gems", "item:4"];

    [Fact]
    public void WhatLabelsAskInEveryFrameLeavesNoGarbage()
    {
        GoHome();
        Ask();
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 100; i++)
            Ask();
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());

        static void Ask()
        {
            foreach (string currency in Currencies)
                PlayerInfoProxy.Instance!.GetResourceByName(currency);
            CommonProxyProvider.ItemProxy!.GetItemCount(ItemProxy.BOSSTOKEN_ID);
            RecoveringPoints.StaminaOf(PlayerInfoProxy.GetPlayerInfo()!, QuestMode.EQM_Normal);
        }
    }
}
