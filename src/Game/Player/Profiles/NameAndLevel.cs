namespace Game.Player.Profiles;

/// <summary>A player's name, level and experience in little room.</summary>
public sealed class NameAndLevel : Component
{
    public Label userName = null!;
    public Label userLevel = null!;
    public Label userExp = null!;

    /// <summary>The bar; its width is scaled from the left.</summary>
    public ViewObject progressExp = null!;

    public void SetPlayerInfo(PlayerInfo info)
    {
        userName.Text = info.name;
        userLevel.Text = Utils.IntToString(info.level);
        userExp.Text = $"{Utils.IntToString(info.exp)}/{Utils.IntToString(info.nextExp)}";
        progressExp.LocalScale = new Vector3(PlayerInfoProxy.Instance!.GetExpBarScale(info), 1, 1);
    }
}
