using System.Collections;

namespace Game.MiniGames.Harvest;

/// <summary>One closed thing in the field, and the reward in it.</summary>
public sealed class MiniGameItems : Component
{
    private const float FlipSeconds = 0.1f;

    public ViewObject face = null!;

    /// <summary>Holds the picture of the closed thing.</summary>
    public ViewObject closed = null!;

    public TweenRotation wobble = null!;
    public OTA_Texture ota_icon = null!;
    public ViewObject opened = null!;
    public CommonReward reward = null!;
    public ViewObject dismissMark = null!;

    public QuestRewardVO? Data { get; private set; }

    /// <summary>It is to be discarded.</summary>
    public bool Marked
    {
        get => dismissMark.Active;
        set => dismissMark.Active = value;
    }

    public void Close(string? picture)
    {
        (Data, Marked) = (null, false);
        (closed.Active, opened.Active) = (picture != null, false);
        face.LocalScale = Vector3.One;
        if (picture != null)
            ota_icon.SetMiscRes(picture);
    }

    /// <summary>Puts a reward in, which isn't seen until the thing is opened.</summary>
    public void Fill(QuestRewardVO? content) => Data = content;

    public void Open()
    {
        face.LocalScale = Vector3.One;
        (closed.Active, opened.Active) = (false, Data != null);
        if (Data != null)
            reward.SetContentOld(Data);
    }

    public IEnumerator Flip() => CardTurn.Play(face, FlipSeconds, Open);

    public void Scuffle()
    {
        wobble.ResetToStart();
        wobble.PlayForward();
    }
}
