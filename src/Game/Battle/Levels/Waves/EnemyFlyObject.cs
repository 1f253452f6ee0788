namespace Torvane;

/// <summary>How one enemy flies: in along its path, then in one of the manners below. Seconds, and units of the world.</summary>
public sealed class EnemyFlyObject
{
    /// <summary>The ways of <see cref="isNewApear"/> beside flying in, which is 0.</summary>
    public const int InFlash = 1, FromCloseBy = 2, OnMark = 3;

    public Vector2[] paths = [];
    public bool loopPath, isCuver;
    public float durationMove;
    public float delayTimeStart;
    public int isNewApear;
    public bool protectedEne;              // behind a shield as long as it flies in

    public bool hitTofly;                  // the next hit sends it at the ship
    public float durationHit;
    public bool jumpToChar;                // at the ship again and again
    public float delayJump;
    public float flyEndless;               // the same, for streams of waves; 0 is off
    public bool moveToChar, newType;       // prowls about the ship
    public float durationMoveToChar;

    public bool isSquidMove;               // in thrusts
    public float timeDelayMoveSquid, durationSquidMove, durationBetweentSquidMove;
    public bool isMoveRound, isLoopMoveAroud; // turns in towards the ship and leaves below it
    public float delayStartMoveAround, delayNextMoveAround;

    public bool isSwapped, swapping;       // changes places with a neighbour
    public float nextSwad = 1;
    public bool isSwappedEnemy;            // goes round the places of its group, all at one signal
    public float durationSwap;
    public int totalPointSwapp, idSwapp;
    public int[] pathsPointSwap = [];

    public bool isMoveType2;               // a second path follows
    public float durationNextPointV2 = 1, durationTransit = 1, durationMove2 = 2, speedMove2 = 2;
    public Vector2[] pathsV2 = [];
    public float restV2;                   // rests so long at each point of it, instead of flying on

    public bool isTeleEnemy;               // fires, and appears elsewhere
    public float timeBetwenMove, durationMoveTele;
}
