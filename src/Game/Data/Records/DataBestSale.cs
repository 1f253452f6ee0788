namespace Torvane;

/// <summary>The setting of the best sale. An empty <see cref="Ccode"/> means every country, a <see cref="typeDevice"/> of 0 every device.</summary>
public class DataBestSale
{
    public int monthlySale;
    public string outOfDate;
    public int type, typeDevice;
    public int totalDaySale = 1, typeCrystalBestSale = 1;
    public string Ccode = "";
}
