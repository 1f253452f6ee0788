namespace Torvane;

public partial class DailyChallengeSO
{
    public bool canDropUsingShip = true;    // the ship that is flown may drop
    public bool wrongShipsToPower = true;   // so may ships that the challenge does not allow; they become power
}
