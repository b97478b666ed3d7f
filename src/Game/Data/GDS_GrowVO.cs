namespace Game.Data;

/// <summary>
/// One card level: its needed experience, growth factors and prices. The numbered columns belong to a star; where one
/// is 0 the column without a number counts.
/// </summary>
public sealed class GDS_GrowVO
{
    public int Level;
    public float exp;
    public float sellPrice;
    public float multiple1, multiple2, multiple3;
    public float fatherprice;
    public float motherprice;
    public float targetprice;
    public float feederprice;
    public float exp1, exp2, exp3, exp4, exp5, exp6, exp7, exp8, exp9;
    public float feederprice1, feederprice2, feederprice3, feederprice4, feederprice5;
    public float feederprice6, feederprice7, feederprice8, feederprice9;
}
