/*
 * Gathers the player's saved values into one flat object and writes it as JSON. Call getdata
 * before GetJson, which writes the fields as they stand. The numbered ship fields are filled by
 * reflection from names put together at run time, so renaming one, or making it private, leaves it
 * unfilled without an error. ListLD carries such a profile in a row, and PostTutorial is a
 * separate small message.
 */
namespace Torvane;

/// <summary>The player's profile in its first form, as the oldest boards know it.</summary>
public class @gamstate
{
    const int First = 3, Last = 10;

    /// <summary>
    /// Cutting the last character leaves the stem: LimitPower3 becomes LimitPower, to which the
    /// loop adds 3 to 10. The key beside it gets the same number.
    /// </summary>
    static readonly (string Name, string Key)[] ofShips =
    [
        (nameof(LimitPower3)[..^1], GAMESTATE.LIMIT_POWER), (nameof(PowerUpShip3)[..^1], GAMESTATE.POWER_UP_SHIP), (nameof(SpaceShip4)[..^1], "SpaceShipDC"),
    ];

    public string NameUser, currentID;
    public int CombatPower, HighWave, Level, LoseMulti, WinMulti, Music;
    public int LimitPower3, LimitPower4, LimitPower5, LimitPower6, LimitPower7, LimitPower8, LimitPower9, LimitPower10;
    public int PowerUpShip3, PowerUpShip4, PowerUpShip5, PowerUpShip6, PowerUpShip7, PowerUpShip8, PowerUpShip9, PowerUpShip10;
    public int SpaceShip4, SpaceShip5, SpaceShip6, SpaceShip7, SpaceShip8, SpaceShip9, SpaceShip10;

    /// <summary>Takes it from what is saved.</summary>
    public void getdata()
    {
        (NameUser, currentID) = (SyncDataUtil.GetNameUser("NoName"),
            SyncGameManager.GetCurrentOrDeviceId() is { Length: > 0 } id ? id : SyncUtils.GetDeviceId());
        (CombatPower, LoseMulti, WinMulti) = (WKEncryptedData.GetInt("CombatPower"), WKEncryptedData.GetInt("LoseMulti"), WKEncryptedData.GetInt("WinMulti"));
        (Level, Music) = (DecodeData.Get(GAMESTATE.LEVEL, 1), SoundManager.instance.GetMusicPref());
        // SpaceShip has no field for ship 3, so GetField gives null there and the step is skipped
        // without reading a value.
        foreach (var (name, key) in ofShips)
            for (var ship = First; ship <= Last; ship++)
                GetType().GetField($"{name}{ship}")?.SetValue(this, DecodeData.Get($"{key}{ship}"));
    }

    public string GetJson() => ConfigJson.Write(this);
}

/// <summary>A row of the oldest boards.</summary>
public class ListLD
{
    public int score, sumstart, highwave, level;
    public string username, id;
    public gamstate profile;
}

/// <summary>What the service was once told of the tutorial.</summary>
public class PostTutorial
{
    public int type = 270;
    public string json;
}
