namespace Torvane;

/// <summary>Three pilots who bring something along when they fly together.</summary>
public enum PilotSquad
{
    None, Eastern, Space, Magic, Spirit, Ranger, AirForce, Sniper, Raptor, Secret, Supernova, Suicide, Mega, Beard, Jupiter, SuperGirl, Power, Snowflake,
    RichMan, Miracle, BigBoy,
}
