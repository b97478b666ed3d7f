namespace Game.Asleep.Extras;

/// <summary>What the classes of Home could do besides.</summary>
public static class HomeExtras
{
    extension(LoadInfoVO home)
    {
        public bool IsPrayBeInvited() => home.prayBeInvited > 0;

        public bool HasSubPack() => home.subPack > 0;

        public bool SubPackCanCollect() => home.subPack > 1;
    }

    extension(HomeProxy proxy)
    {
        /// <summary>The seconds until the special gift is claimed; false when there is none.</summary>
        public bool TryGetAnniversaryGiftTime(out int time)
        {
            time = proxy.loadInfoVO?.specialGift?.countDown ?? -1;
            return proxy.loadInfoVO?.specialGift != null;
        }
    }

    extension(HomePanelView view)
    {
        public void onGameCenterClick() => SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
    }

    extension(HomeFTE lessons)
    {
        public void ShowFTEContent(int step) => lessons.lightUI?.SetActive(true);

        public void DisableFTEContent(int step) => lessons.lightUI?.SetActive(false);
    }
}
