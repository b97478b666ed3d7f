namespace Game.Login.Realms;

/// <summary>One of the player's heroes of whom one goes on when realms merge.</summary>
public sealed class ServerMigrationItem : Component
{
    /// <summary>The hero's leading card.</summary>
    public Card photo = null!;

    public Label labelLevel = null!;
    public Label labelName = null!;
    public Label labelWorld = null!;
    public Label labelVIP = null!;
    public Label labelCards = null!;
    public Label labelGems = null!;

    [SetByCode, NotCopied] public ServerMigrationItemVO data = new();

    [SetByCode, NotCopied] public ServerMigrationView? view;

    public void SetContent(ServerMigrationItemVO hero, ServerMigrationView owner)
    {
        data = hero;
        view = owner;
        if (hero.leaderCard is { } leader)
            photo.setSmallCardId(leader.imgID, isCardId: false, leader.IsFoil);
        labelLevel.Text = DataStr.getString("common.lv", hero.level);
        labelName.Text = Line("common.name", hero.name ?? "");
        labelWorld.Text = Line("common.world", RealmInfo.GetWorldName(hero.world));
        labelVIP.Text = Line(
            "vip.profile.title",
            hero.vipLevel < 1 ? DataStr.getString("vip.chrome.inactivity") : DataStr.getString("vip.profile.des", hero.vipLevel));
        labelCards.Text = Line("datamigration.window.02", Utils.IntToString(hero.star7Cnt));
        labelGems.Text = Line("datamigration.window.03", Utils.IntToString(hero.gems));
    }

    public void OnClick() => view?.OnClickItem(this);

    private static string Line(string titleKey, string value) => $"{DataStr.getString(titleKey)} {value}";
}
