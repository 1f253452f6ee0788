namespace Torvane;

/// <summary>A lucky user, for the notification check.</summary>
public class UserLucky
{
    public string id, name;
    public int idLukyReward;
}
