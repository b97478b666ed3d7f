namespace Game.Quests.Walks;

/// <summary>A boss rises over the road. Its clip plays whenever it is shown.</summary>
public sealed class BossAppearance : Component
{
    public OTA_Texture figure = null!;
    public Label bossName = null!;

    /// <summary>Without a record there is only the warning.</summary>
    public void Show(BossItemVO? boss)
    {
        SetActive(true);
        SoundHelper.PlaySFX(SoundName.ON_QUEST_BOSSAPPEAR);
        figure.SetActive(boss != null);
        bossName.Text = boss == null ? "" : Names.OfBoss(boss.bossId);
        if (boss != null)
            figure.SetBossRes(Utils.IntToString(boss.imgID));
    }
}
