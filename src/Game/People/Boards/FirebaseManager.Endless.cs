namespace Torvane;

// The board of those who went furthest in endless flights.
public partial class FirebaseManager
{
    public const string EndlessBoard = "LeadboardEndless_New1";

    /// <summary>Reads the best thirty into <see cref="GAMESTATE.ENDLESS"/>.</summary>
    public static void GetTop30EndLess(Action whenRead, Action whenNone = null) => Read<UserEndless[]>(EndlessBoard, rows =>
    {
        GAMESTATE.ENDLESS = rows;
        whenRead();
    }, whenNone);

    /// <summary>The player's own row. It goes up before the board is read, else he would have no place.</summary>
    public static void PushDataEndless(int highWave, int seconds, Action whenDone)
    {
        var us = GetDataUser() ?? GAMESTATE.Us;
        var own = new UserEndless
        {
            id = GAMESTATE.user_id, name = us.n, idCountry = us.idCountry, hightWave = highWave,
            Second = seconds, score = UserEndless.ScoreOf(highWave, seconds),
        };
        if (highWave > 0 && !string.IsNullOrEmpty(own.id))
            Change<UserEndless>($"{EndlessBoard}/{own.id}", _ => own, _ => whenDone());
        else
            whenDone();
    }
}
