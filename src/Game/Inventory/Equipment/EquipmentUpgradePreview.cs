using System.Globalization;

namespace Game.Inventory.Equipment;

/// <summary>The bonuses of one level of a piece beside those of the next.</summary>
public sealed class EquipmentUpgradePreview : Component
{
    private static readonly (string Title, Func<GDS_EquipmentLevelInfo, float> Value, string Unit)[] Bonuses =
    [
        ("eq.bonus.atk", row => row.percentAtk, "%"),
        ("eq.bonus.atk", row => row.atk, ""),
        ("eq.bonus.hp", row => row.percentHp, "%"),
        ("eq.bonus.hp", row => row.hp, ""),
        ("eq.bonus.proc", row => row.proc, "%"),
        ("eq.bonus.def", row => row.def, "%"),
        ("eq.bonus.suppress", row => row.suppress, ""),
        ("eq.bonus.resist", row => row.resist, ""),
    ];

    public Label labelCurrentLevel = null!;
    public Label labelNextLevel = null!;
    public EquipmentUpgradeDescItem upgradeDescPrefab = null!;
    public Table upgradeDescTable = null!;

    /// <summary>Shows the piece that has risen.</summary>
    public CommonReward? pieceCell;

    private readonly List<EquipmentUpgradeDescItem> upgradeDescList = [];

    /// <summary>What the next level would bring.</summary>
    public void SetContent(EquipmentData item) => Compare(item.subtype, item.level, item.level + 1);

    /// <summary>What the new level has brought.</summary>
    public void SetContent(EquipmentUpgradeVO vo)
    {
        pieceCell?.SetContentCustomly(vo.equ);
        Compare(vo.equ!.subtype, vo.equ.level - 1, vo.equ.level);
    }

    public void CloseDialog() => SetActive(false);

    private void Compare(int id, int level, int nextLevel)
    {
        var current = GDSProxy.Instance.GetEquipmentLevelInfo(id, level) ?? new();
        var next = GDSProxy.Instance.GetEquipmentLevelInfo(id, nextLevel);
        labelCurrentLevel.Text = DataStr.getString("eq.upgrade.level") + Utils.IntToString(level);
        labelNextLevel.Text = DataStr.getString("eq.upgrade.level") + Utils.IntToString(next == null ? level : nextLevel);
        while (upgradeDescList.Count < Bonuses.Length)
            upgradeDescList.Add(upgradeDescPrefab.Copy(upgradeDescTable.Object));

        foreach (var (row, bonus) in upgradeDescList.Zip(Bonuses))
        {
            float coming = next == null ? 0 : bonus.Value(next);
            row.SetActive(coming != 0);
            row.SetContent(DataStr.getString(bonus.Title), Plus(bonus.Value(current), bonus.Unit), Plus(coming, bonus.Unit));
        }

        upgradeDescTable.Reposition();

        static string Plus(float value, string unit) => "+" + value.ToString(CultureInfo.InvariantCulture) + unit;
    }
}
