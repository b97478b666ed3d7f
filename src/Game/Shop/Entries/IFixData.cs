namespace Game.Shop.Entries;

public interface IFixData
{
    /// <summary>Fills the derived fields once a record has been read.</summary>
    void FixData();
}
