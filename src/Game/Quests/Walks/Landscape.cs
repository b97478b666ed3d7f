namespace Game.Quests.Walks;

/// <summary>The land ahead of the player. With each stride it bobs, and what stands by the road comes nearer.</summary>
public sealed class Landscape : Component
{
    /// <summary>What <see cref="WalkOnce"/> takes.</summary>
    public const float WalkSeconds = 2;

    /// <summary>After these a walk ends even where nobody halts it, so that the player isn't held by an answer that stays away.</summary>
    private const int MostStrides = 10;

    /// <summary>Once the last stride has begun, the land comes to rest within the walk.</summary>
    private const float LastStride = 1.6f;

    private const float FadeSeconds = 1;

    /// <summary>How long the land may stay dark for its picture, which the first visit has to download.</summary>
    private const float LongestWait = 1.5f;

    private static readonly Vector3 CloseUp = new(1.2f, 1.2f, 1);

    public OTA_Texture backGround = null!;
    public Wayside wayside = null!;

    /// <summary>Zoomed by the fades.</summary>
    public ViewObject mapScale = null!;

    /// <summary>Black over all of it.</summary>
    public Widget curtain = null!;

    /// <summary>Plays one stride.</summary>
    public ClipPlayer aniBg = null!;

    private string? mapRes;
    private bool bShaking;
    private bool isWaiting;

    /// <summary>Comes out of the dark as soon as its picture is there, so that no other place is seen before.</summary>
    public void FadeIn(string? res)
    {
        Tween.StopAll(mapScale);
        Tween.StopAll(curtain.Object);
        mapScale.LocalScale = CloseUp;
        curtain.Alpha = 1;
        isWaiting = true;
        CancelCall(Reveal);
        CallLater(Reveal, LongestWait);
        Load(res ?? "");
    }

    public void FadeOut(Action done)
    {
        isWaiting = false;
        Fade(CloseUp, darkness: 1).OnDone(done);
    }

    public void ShowAtOnce()
    {
        isWaiting = false;
        Tween.StopAll(mapScale);
        Tween.StopAll(curtain.Object);
        mapScale.LocalScale = Vector3.One;
        curtain.Alpha = 0;
        MainContainer.SetCameraBackGround(Color.Black);
    }

    /// <summary>Strides until <see cref="Halt"/>, at least once.</summary>
    public void Walk(Action stopped)
    {
        bShaking = true;
        Stride(stopped, MostStrides - 1);
    }

    public void Halt() => bShaking = false;

    /// <summary>Walks a piece of the road, for those who wait for nothing on it.</summary>
    public void WalkOnce(Action walked)
    {
        Walk(static () => { });
        CallLater(Halt, LastStride);
        CallLater(walked, WalkSeconds);
    }

    public void Release()
    {
        mapRes = null;
        backGround.UnloadAsset();
        backGround.Release(deactivate: false);
    }

    private void Load(string res)
    {
        mapRes = res;
        int version = GDSProxy.Instance.GetOTAResVersion(res, OTAResType.Quest);
        backGround.SetQuestRes(res, version);
        wayside.Plant(res);

        // A plain place stands in for one that was never downloaded, but only until that has arrived.
        AssetPool.Instance.GetAsset(OTA_Texture.GetQuestResURL(res), version, picture =>
        {
            if (picture == null || mapRes != res || !this.IsAlive())
                return;
            backGround.SetLocalTexture(picture);
            Reveal();
        }, AssetPoolId.BG_QUEST);
    }

    private void Reveal()
    {
        if (!isWaiting)
            return;
        isWaiting = false;
        Fade(Vector3.One, darkness: 0);
    }

    private Tween Fade(Vector3 zoom, float darkness)
    {
        MainContainer.SetCameraBackGround(Color.Black);
        Tween.Fade(curtain.Object, darkness, FadeSeconds);
        return Tween.Scale(mapScale, zoom, FadeSeconds);
    }

    // A delayed call goes on while the view is covered, so a step always comes to its end.
    private void Stride(Action stopped, int left)
    {
        SoundHelper.PlaySFX(SoundName.ON_QUEST_ADVANCE);
        aniBg.Play();
        wayside.Advance(aniBg.Length);
        CallLater(
            () =>
            {
                if (bShaking && left > 0)
                    Stride(stopped, left - 1);
                else
                    stopped();
            },
            aniBg.Length);
    }
}
