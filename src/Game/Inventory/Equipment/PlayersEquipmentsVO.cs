namespace Game.Inventory.Equipment;

/// <summary>All equipment of the player and the materials to raise it.</summary>
public sealed class PlayersEquipmentsVO : BaseVO
{
    private const int Parts = (int)EquipmentPart.EP_Max;

    public List<EquipmentData>? equips;

    /// <summary>Common material, -1 when the reply doesn't say.</summary>
    public int RawMaterialA = -1;

    /// <summary>Rare material, -1 when the reply doesn't say.</summary>
    public int RawMaterialB = -1;

    /// <summary>Negative for none.</summary>
    public int PlayerClass;

    // Gained by the last resolve.
    [NotOnWire] public int ResolveGotMaterialA;

    [NotOnWire] public int ResolveGotMaterialB;

    public EquipmentSacrifyBaseVO? classAttr;

    /// <summary>The fitted piece of each part.</summary>
    private EquipmentData?[] fittedEquips = new EquipmentData?[Parts];

    public void fixData()
    {
        ResolveGotMaterialA = 0;
        ResolveGotMaterialB = 0;
        if (equips == null)
            return;

        fittedEquips = new EquipmentData?[Parts];
        foreach (var equip in equips)
        {
            equip.fixData();
            equip.belongsToCurrentClass = PlayerClass == equip.equipClass;
            if (equip.IsFitted(PlayerClass) && HasPlace(equip))
                fittedEquips[(int)equip.part] = equip;
        }
    }

    /// <summary>How many fitted pieces belong to the same set as this equipment.</summary>
    public int GetFittedPartsOfSet(int equipId)
    {
        int set = GDSProxy.Instance.GetEquipmentSetId(equipId);
        return set > 0 ? fittedEquips.Count(equip => equip?.SetId == set) : 0;
    }

    public bool IsEquipmentFitted(int equipID) => fittedEquips.Any(equip => equip?.subtype == equipID);

    public void SetFittedEquipment(int equipGID, bool fitIt, bool bNeedSort)
    {
        if (bNeedSort)
            SortByGid();

        SetFittedEquipment(equips?.Find(equip => equip.gid == equipGID), fitIt);
    }

    /// <summary>Takes off what is fitted in the piece's part, then fits the piece if asked to.</summary>
    public void SetFittedEquipment(EquipmentData? equip, bool fitIt)
    {
        if (equip == null || !HasPlace(equip))
            return;

        ref var fitted = ref fittedEquips[(int)equip.part];
        fitted?.SetFit(false);
        fitted = null;
        if (!fitIt)
            return;

        equip.SetFit(true);
        fitted = equip;
    }

    /// <summary>Fits exactly these pieces.</summary>
    public void SetFittedEquipments(IEnumerable<int> equipsGID)
    {
        foreach (var equip in fittedEquips)
            equip?.SetFit(false);

        Array.Clear(fittedEquips);
        SortByGid();
        foreach (int gid in equipsGID)
            SetFittedEquipment(gid, true, false);
    }

    /// <summary>The materials that the player has now; some may have been bought or won since the list came.</summary>
    public static (int Common, int Rare) CountMaterials() => CommonProxyProvider.ItemProxy is { } items
        ? (items.GetItemCount(EquipmentProxy.CommonMaterial), items.GetItemCount(EquipmentProxy.RareMaterial))
        : default;

    /// <summary>Takes over what is left after a resolve and notes the material gained.</summary>
    public void ResolveEquipment(PlayersEquipmentsVO newEquipsData)
    {
        equips = newEquipsData.equips;
        fixData();
        ResolveGotMaterialA = newEquipsData.RawMaterialA - RawMaterialA;
        ResolveGotMaterialB = newEquipsData.RawMaterialB - RawMaterialB;
        RawMaterialA = newEquipsData.RawMaterialA;
        RawMaterialB = newEquipsData.RawMaterialB;
    }

    /// <summary>The pieces that match, once for each factor that they match.</summary>
    public static List<EquipmentData> Filter(IEnumerable<EquipmentData> equips, params EquipmentFilterStruct[] filterFactors) =>
        [.. equips.SelectMany(equip => filterFactors.Where(factor => factor.Matches(equip)).Select(_ => equip))];

    public void Sort(bool isAsc, params EquipmentSortKey[] keys)
    {
        if (equips != null)
            Sort(isAsc, equips, keys);
    }

    public static void Sort(bool isAsc, List<EquipmentData> data, params EquipmentSortKey[] keys) =>
        data.Sort((x, y) => SortByKeys(isAsc, x, y, keys));

    /// <summary>
    /// The first key that tells two pieces apart decides. Direction matters for stars, levels and the order of the
    /// parts; the player's class and the part asked for come first either way.
    /// </summary>
    public static int SortByKeys(bool isAsc, EquipmentData x, EquipmentData y, params EquipmentSortKey[] keys)
    {
        foreach (var key in keys)
        {
            int order = key switch
            {
                EquipmentSortKey.ESK_Class => y.belongsToCurrentClass.CompareTo(x.belongsToCurrentClass),
                EquipmentSortKey.ESK_Star => Directed(x.star, y.star),
                EquipmentSortKey.ESK_Level => Directed(x.level, y.level),
                <= EquipmentSortKey.ESK_Accessory => ByPart((EquipmentPart)key),
                _ => 0,
            };

            if (order != 0)
                return order;
        }

        return x.gid.CompareTo(y.gid);

        int Directed(int a, int b) => isAsc ? a.CompareTo(b) : b.CompareTo(a);

        int ByPart(EquipmentPart first)
        {
            if (x.part == y.part)
                return 0;
            if (x.part == first)
                return -1;
            if (y.part == first)
                return 1;

            return Directed((int)x.part, (int)y.part);
        }
    }

    private static bool HasPlace(EquipmentData equip) => equip.part is > EquipmentPart.EP_Min and < EquipmentPart.EP_Max;

    private void SortByGid() => Sort(true);
}
