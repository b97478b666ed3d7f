namespace Game.Login.Realms;

/// <summary>A realm in the list: its state, its language and the player's hero there.</summary>
public sealed class RealmSelectionItem : Component
{
    private const string Nobody = "-";

    public Sprite StatusIndicator = null!;
    public Label Realm = null!;
    public Label Language = null!;
    public Label PlayerName = null!;
    public Label LastLoginTime = null!;

    /// <summary>Marks the realm that the player is in.</summary>
    public ViewObject HighLightBG = null!;

    [SetByCode, NotCopied] public RealmInfo MyInfo = new();

    public bool IsCurrentRealm { get; private set; }

    /// <summary>Whether the player has no hero in a realm that gives this name.</summary>
    public static bool IsInvalidPlayerName(string? name) => name is null or "" or Nobody;

    public void SetContent(RealmInfo info)
    {
        MyInfo = info;
        bool hasHero = !IsInvalidPlayerName(info.PlayerName);
        Realm.Text = RealmInfo.GetWorldName(info.WorldID);
        Language.Text = RealmInfo.GetLanguageName(info.Language);
        PlayerName.Text = hasHero ? info.PlayerName : Nobody;
        LastLoginTime.Text = hasHero ? RealmInfo.GetDurationSinceLastLogin(info.SecondsSinceLastLogin) : Nobody;
        UpdateStatus(info.WorldStatus);
    }

    public void UpdateStatus(RealmInfo.EWorldStatus status)
    {
        MyInfo.WorldStatus = status;
        StatusIndicator.Color = status switch
        {
            RealmInfo.EWorldStatus.EWS_Disable or RealmInfo.EWorldStatus.EWS_Maintenance => RealmSelectionManager.grayColor,
            RealmInfo.EWorldStatus.EWS_Smooth => RealmSelectionManager.greenColor,
            RealmInfo.EWorldStatus.EWS_Suspend => RealmSelectionManager.redColor,
            _ => StatusIndicator.Color,
        };
    }

    public void SetAsCurrentRealm(bool isCurrent)
    {
        IsCurrentRealm = isCurrent;
        HighLightBG.Active = isCurrent;
    }

    public void OnItemClick()
    {
        if (WhatToSay() is { } type)
            RealmSelectionManager.ShowRealmSelectionConfirmation(type, MyInfo.WorldID);
    }

    protected override void Created() => TouchEvents.Of(this).Click = _ => OnItemClick();

    private RealmSelectionManager.ERealmSelectionConfirmationType? WhatToSay()
    {
        if (IsCurrentRealm)
            return RealmSelectionManager.ERealmSelectionConfirmationType.ERSCT_PresentIn;
        bool hasHero = !IsInvalidPlayerName(MyInfo.PlayerName);
        return MyInfo.WorldStatus switch
        {
            RealmInfo.EWorldStatus.EWS_Disable or RealmInfo.EWorldStatus.EWS_Maintenance =>
                RealmSelectionManager.ERealmSelectionConfirmationType.ERSCT_Maintenance,
            RealmInfo.EWorldStatus.EWS_Smooth or RealmInfo.EWorldStatus.EWS_Suspend when hasHero =>
                RealmSelectionManager.ERealmSelectionConfirmationType.ERSCT_Switch,
            RealmInfo.EWorldStatus.EWS_Smooth => RealmSelectionManager.ERealmSelectionConfirmationType.ERSCT_CreateAccount,
            RealmInfo.EWorldStatus.EWS_Suspend => RealmSelectionManager.ERealmSelectionConfirmationType.ERSCT_Full,
            _ => null,
        };
    }
}
