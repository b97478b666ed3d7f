namespace Game.Guild.Crests;

/// <summary>Celebrates a new crest, with the music paused.</summary>
public sealed class GuildCrestCheer : Component
{
    public OTA_Crest mCrest = null!;

    protected override void Enabled()
    {
        SoundHelper.PauseBG();
        SoundHelper.PlaySFX(SoundName.ON_SUMMON_CHESTOPEN);
        Object.GetAll<TweenScale>(hiddenToo: true).ForEach(tween => tween.PlayForward());
    }

    protected override void Disabled()
    {
        Object.GetAll<TweenScale>(hiddenToo: true).ForEach(tween => tween.ResetToStart());
        SoundHelper.ContinueBG();
    }
}
