namespace Game.Login.Realms;

public partial class RealmSelectionManager
{
    /// <summary>What there is to say about a realm that the player has tapped.</summary>
    public enum ERealmSelectionConfirmationType
    {
        ERSCT_PresentIn = 0,
        ERSCT_Maintenance = 1,
        ERSCT_CreateAccount = 2,
        ERSCT_Switch = 3,
        ERSCT_Full = 4,
    }
}
