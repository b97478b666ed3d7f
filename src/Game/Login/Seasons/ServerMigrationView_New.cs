namespace Game.Login.Seasons;

/// <summary>One offer: what it takes along, and how long it stays open.</summary>
public sealed class ServerMigrationView_New : Component
{
    public Label title = null!;
    public DataForm dataForm = null!;
    public CountDown countDown = null!;

    public void SetContent(MigrationItemVO offer)
    {
        bool isWhole = offer.type == MigrationItemVO.TYPE_X;
        title.Text = DataStr.getString(
            "migration.detail", DataStr.getString(isWhole ? "migration.whole.title" : "migration.afresh.title"),
            RealmInfo.GetWorldName(offer.target));
        countDown.CountDownSecond = offer.countDown;
        dataForm.CreateFrom(isWhole ? MigrationTable.config_type_x : MigrationTable.config_type_s, MigrationTable.Columns);
    }
}
