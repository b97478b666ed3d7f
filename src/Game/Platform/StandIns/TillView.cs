namespace Game.Platform.StandIns;

/// <summary>The toy till's dialog. The player chooses how the purchase ends.</summary>
public sealed class TillView : Component
{
    public Label product = null!;
    public Label price = null!;

    private Action<Choice>? chosen;

    public enum Choice { Pay, Cancel, Fail }

    public void Ask(string title, string priceText, Action<Choice> answer) => (product.Text, price.Text, chosen) = (title, priceText, answer);

    private void Pay() => End(Choice.Pay);

    private void Cancel() => End(Choice.Cancel);

    private void Fail() => End(Choice.Fail);

    private void End(Choice choice)
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        Object.Destroy();
        chosen?.Invoke(choice);
    }
}
