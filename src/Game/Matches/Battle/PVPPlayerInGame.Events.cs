/*
 * Turns the events in a player's record into effects on this screen and this field. SetData hands
 * each record to ReadCustomEvents, which passes on the events whose marker has changed.
 * ProcessCustomEvent remembers the marker, shows or applies the event and, for an opponent and
 * while wing attacks are allowed, goes on to TakeAttack. Answers such as a blocked attack go the
 * other way, as events added to the local player's own record.
 */
using System.Globalization;
using static Torvane.PvPPlayerData;

namespace Torvane;

// What happens once in a player's game and matters in the others'.
public partial class PVPPlayerInGame
{
    /// <summary>The markers that were seen last: one that differs tells that it has happened again.</summary>
    public readonly float[] processedCustomEvents = new float[CustomEvents];

    static PvPPlayerData Mine => PvPGameManager.localPlayerData;

    void ReadCustomEvents(PvPPlayerData data)
    {
        // Position 0 is the local player and, with teams, 1 is his mate. So position 1 is no
        // opponent with teams (1 > 1 fails) but is one without (1 > 0). No battle counts as no
        // teams.
        var isOpponent = Position > (Battle is { Mode.HasTeams: true } ? 1 : 0);
        for (var key = 0; key < CustomEvents; key++)
            if (data.customEvents[key] != processedCustomEvents[key])
                ProcessCustomEvent((CustomEventId)key, Position, data.customEvents[key], isOpponent, data.customEventsParams[key]);
    }

    /// <summary>A parameter that is none counts as nothing: it comes from another's program.</summary>
    public void ProcessCustomEvent(CustomEventId id, int sender, float value, bool isOpponent, string parameter)
    {
        // Kept before the event is handled, so that the same marker in the next record is passed
        // over.
        processedCustomEvents[(int)id] = value;
        var parts = (parameter ?? "").Split(CUSTOM_EVENT_SEP_1);
        // Split gives at least one part, even of an empty text, so parts[0] exists. What cannot be
        // read leaves 0, and the fixed culture makes "1.5" the same number whatever the device's
        // language.
        float.TryParse(parts[0], CultureInfo.InvariantCulture, out var number);
        switch (id)
        {
            case CustomEventId.OnAttacked:
                playerUI.Flash("skull", Text("txt_attack_hit"), Ink.Danger);
                break;
            case CustomEventId.OnBlockAttack:
                playerUI.Flash("shield", Text("txt_attack_blocked"), Ink.Cyan);
                break;
            case CustomEventId.OnImmuneBroken:
                playerUI.Flash("unlock", null, Ink.Purple);
                break;
            case CustomEventId.OnReflectAttack:
                playerUI.Flash("refresh", null, Ink.Gold);
                // The parameter is what AttackRecord joined: attacker's id, kind, details. The
                // panel flashes in any case, but only the player whose id stands first gets his
                // own attack back.
                if (isOpponent && parts.Length == 3 && parts[0] == Mine.id && int.TryParse(parts[1], out var kind))
                {
                    if (kind == (int)PvpAttackType.Wing && int.TryParse(parts[2], out var wing))
                        Tell(PvpAttack.Of(PvpAttackType.Wing, wing));
                    TrapManager.instance?.ReflectAttack((PvpAttackType)kind, parts[2]);
                    UIPvpMatchSummary.AddEvent(PvpSumEventType.Reflected, kind, 0, parts[2]);
                }
                break;
            case CustomEventId.OnSuperExpire when sender == 0:
                Mine.isSuperWingPVP = false;
                break;
            case CustomEventId.OnCBSuppActivate:
                // CheckWing compares this with the clock to choose the icon. SetData calls it
                // before the events are read, so a new end time shows only with the next record.
                cbReflectEndTime = number;
                // A mate's support takes the branch that helps at once, without notice or a
                // question to Allows. From an opponent only the end time is kept.
                if (sender != 0 && !isOpponent)
                    Battle.PVPBoosterEventStart(sender, BoosterType.Support, 0, false, number);
                break;
            case CustomEventId.OnHSWSuppActivate when sender != 0:
                TrapManager.instance?.trapAngelHeart.ShootSup();
                break;
            case CustomEventId.OnTKWSuppActivate when number == 1:
                TrapManager.instance?.trapChickenRain.ActivateSupport(isOpponent);
                break;
        }
        // The permission for wings decides about all of TakeAttack, also about its boosters, for
        // which PVPBoosterEventStart then asks Allows again.
        if (isOpponent && PvPGameManager.Allows(PvpAttackType.Wing))
            TakeAttack(id, sender, number, parts);
    }

    void TakeAttack(CustomEventId id, int sender, float number, string[] parts)
    {
        // The && applies to the whole list, so immunity is asked about for these events only.
        // Shield and bomb are checked in Receive after their delay, and the wormhole has its own
        // test below.
        if (id is CustomEventId.OnCorruptSuper or CustomEventId.OnTKWSuppActivate or CustomEventId.OnGWActivate or CustomEventId.OnVWActivate or CustomEventId.OnCVS4Activate
            or CustomEventId.OnCCS5Activate or CustomEventId.OnTWBAttack && TrapManager.instance is { } own && own.CheckSquadImmune())
        {
            Mine.AddCustomEvent(CustomEventId.OnBlockAttack, "");
            return;
        }
        switch (id)
        {
            case CustomEventId.OnLAShieldAttack:
                Battle.PVPBoosterEventStart(sender, BoosterType.Shield, 3, true, number);
                break;
            case CustomEventId.OnDFBombAttack:
                Battle.PVPBoosterEventStart(sender, BoosterType.Bomb, 2, true, number);
                break;
            case CustomEventId.OnCorruptSuper:
                Special("corrupt-super", (int)number);
                break;
            case CustomEventId.OnTKWSuppActivate:
                Wing(24);
                break;
            case CustomEventId.OnGWActivate:
                Wing((int)number);
                break;
            case CustomEventId.OnVWActivate:
                Wing(26);
                break;
            case CustomEventId.OnCVS4Activate:
                Special("valentine-arrow", 1);
                break;
            case CustomEventId.OnCCS5Activate:
                Special("clover-buff", 1);
                break;
            case CustomEventId.OnTWBAttack:
                TrapManager.instance?.Trap<TrapWhirpool>().ShootBubble();
                break;
            // A boss skips both checks. Otherwise either of them keeps the wormhole off, and then
            // there is neither notice nor answer.
            case CustomEventId.OnS15K3Attack when TrapManager.instance is { } traps
                && (BossesComeThrough(parts[0]) || !traps.CheckImmunePvpAttack() && !traps.CheckTrapAvoid()):
                Tell(PvpAttack.Called("wormhole"));
                traps.Trap<WKTrapPvpWormhole>().Activate(parts[0]);
                Mine.AddCustomEvent(CustomEventId.OnAttacked, $"{(int)PvpAttackType.Ship}");
                break;
            case CustomEventId.OnFootballSend:
                playerUI.Flash("world", Text("txt_goal"), Ink.Danger);
                MatchFootball.Begin();
                break;
        }

        void Wing(int wing)
        {
            Tell(PvpAttack.Of(PvpAttackType.Wing, wing));
            // With -1 as attacker Confirm reports nothing, so the answer is added here instead.
            Battle.ForcePVPSuperWingEventStart(-1, wing, true);
            Mine.AddCustomEvent(CustomEventId.OnAttacked, $"{(int)PvpAttackType.Wing}");
        }
    }

    /// <summary>Nothing keeps off a boss that was swallowed, where the rules say so.</summary>
    static bool BossesComeThrough(string swallowed) => PvpConfig.instance.s15k3iabb > 0 && swallowed.Contains("\"LevelBoss", StringComparison.Ordinal);

    /// <summary>Attacks of costumes and the like go by their name.</summary>
    void Special(string name, int level)
    {
        // If no attack is found by that name, both the notice and the strike are left out.
        var attack = PvpAttack.Called(name);
        Tell(attack);
        attack?.Strike(level);
    }

    /// <summary>These strike at once: the player reads meanwhile from whom it comes.</summary>
    void Tell(PvpAttack attack)
    {
        // The delay only goes to the notice: unlike in Announce, no strike waits for it.
        if (attack != null && playerData != null)
            Battle.OrNull()?.notice.OrNull()?.Show(playerData, attack, PvpConfig.instance.attackDelay);
    }
}
