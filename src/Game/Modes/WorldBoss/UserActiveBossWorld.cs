/*
 * Shows a number of pilots that is made up here from random steps while the boss lives; only for a
 * dead boss does it come from the service, as userCount. It is kept in GAMESTATE.userActive, so it
 * goes on from there when the screen is opened again.
 */
namespace Torvane;

/// <summary>How many pilots are at the world boss now: the number never stands still. Once it has fallen, how many there were.</summary>
public sealed class UserActiveBossWorld : Component
{
    const int Least = 1456, Most = 5754, Ticks = 10;
    const float Tick = 2;

    public Label txtUser;

    int countTurn, dropuserSecond;

    protected override void OnBegin()
    {
        if (GAMESTATE.bossWorld.dead)
        {
            txtUser.Text = Text("txt_user", Grouped(GAMESTATE.bossWorld.userCount));
            return;
        }
        if (GAMESTATE.userActive == 0)
            GAMESTATE.userActive = Rand.Looks.Range(Least, Most);
        HandeleUserActive();
        Every(Tick, Tick, HandeleUserActive);
    }

    void HandeleUserActive()
    {
        // True at the first call and at every tenth after it: countTurn is set to 9 and counts
        // down to 0, so one way lasts ten ticks, or 20 seconds.
        if (countTurn-- == 0)
        {
            countTurn = Ticks - 1;
            var way = Rand.Looks.Range(150, 300) * (Rand.Looks.Range(0, 2) == 0 ? 1 : -1);
            // Turns back a way that would leave the range: at 1500, -200 would give 1300, below
            // 1456, so it becomes +200, or 20 a tick.
            way = GAMESTATE.userActive + way < Least ? Math.Abs(way) : GAMESTATE.userActive + way > Most ? -Math.Abs(way) : way;
            dropuserSecond = way / Ticks;
        }
        GAMESTATE.userActive += dropuserSecond;
        txtUser.Text = Text("txt_user", Grouped(GAMESTATE.userActive));
    }
}
