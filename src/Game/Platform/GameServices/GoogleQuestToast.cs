namespace Game.Platform.GameServices;

/// <summary>A message of the game service. It slides in from below, fades and is gone.</summary>
public sealed class GoogleQuestToast : Component
{
    private const int Rise = 128;
    private const float Depth = -400;

    public Picture bg = null!;
    public Label message = null!;

    public void SetContent(string text)
    {
        SetActive(true);
        message.Text = text;
        var slide = Get<TweenPosition>()!;
        int middle = (int)Screen.Width / 2;
        LocalPosition = slide.From = new Vector3(middle, -Screen.Height - Rise, Depth);
        slide.To = new Vector3(middle, Rise - Screen.Height, Depth);
        slide.PlayForward();
    }

    public void FadeOutFinished() => Object.Destroy();

    protected override void Enabled() => bg.Texture = TextureManager.Instance.GetTexture("UI/google_quest_toast_bg");

    protected override void Disabled() => bg.Texture?.Unload();
}
