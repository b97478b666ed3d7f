namespace Game.App;

// Short messages that belong to no screen.
public partial class MainContainer
{
    /// <summary>Five slots, used in turn.</summary>
    public Label[] hintMsg = [];

    /// <summary>Shows a message that rises and fades; at most five at a time.</summary>
    public void ShowHintMsg(ServerTipMsg msg) => throw new NotImplementedException();

    /// <summary>The oldest hint has faded.</summary>
    public void FadeOutHintMsg() => throw new NotImplementedException();

    /// <summary>Offers to move to another world.</summary>
    public void ShowServerMigration(int tarWorldId, ConfirmCallback callback) => throw new NotImplementedException();

    /// <summary>Tells that the player's data has to move to another world.</summary>
    public void ShowForceServerMigration(int tarWorldId, ConfirmCallback callback) => throw new NotImplementedException();

    public void ShowGoogleQuestToast(string msg) => throw new NotImplementedException();
}
