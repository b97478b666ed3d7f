namespace Game.Asleep.Login;

/// <summary>An error beside a text field, which goes when the player tries again.</summary>
public sealed class BeforeLogin : Component
{
    public Label loginErrLabel = null!;

    public void OnSubmit() => loginErrLabel.Text = "";
}
