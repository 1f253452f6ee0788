/*
 * Works out the stake, the currency and the super league from the typed code itself, through
 * RoomCodeFactory. Show stores the team and checks whatever text is in the box; each change of the
 * text runs OnValueChange, which sets codeRoomJoin, the note and the button. ClickJoin then builds
 * the match from codeRoomJoin, not from the text box. Throughout, isRed decides between a duel of
 * two and a team match.
 */
using System.Globalization;

namespace Torvane;

/// <summary>Enters a friend's room by its code. What the match costs is told while the code is typed.</summary>
public class UIDialogJoin : SingletonPopup<UIDialogJoin>
{
    const int Digits = 7;

    public TextBox inputCode;
    public Label txtNoteCode;
    public MainButton btnJoin;

    /// <summary>The last code that can be paid for, 0 for none.</summary>
    int codeRoomJoin;

    /// <summary>Null for a duel of two.</summary>
    bool? isRed;

    DuelKind Kind => isRed == null ? DuelKind.Two : DuelKind.Teams;

    public static void Show() => Show(null, null);

    /// <param name="isRed">The team to enter, null for a duel of two.</param>
    /// <param name="back">Opens what it came from, for who enters no room.</param>
    public static void Show(bool? isRed, Action back)
    {
        var ui = Instance;
        ui.isRed = isRed;
        // Text already in the box is checked again, since the player's balance may have changed
        // after it was typed.
        ui.OnValueChange(ui.inputCode.Text);
        ui.Show(hideCompletedCallback: back);
    }

    public void OnValueChange(string text)
    {
        // Cleared first, so a code that is invalid or too dear leaves 0 behind and the button
        // stays off.
        codeRoomJoin = 0;
        var isEmpty = string.IsNullOrWhiteSpace(text);
        // NumberStyles.None takes bare digits only, without sign or spaces. 0000012 is read as 12,
        // while 0000000 is read as 0 and refused. Empty text fails as well, but gets a blank note
        // instead of an error.
        if (!int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var code) || code == 0)
            Note(isEmpty ? "" : Text("msg_code_room_not_valid"), Ink.Danger);
        else
        {
            var (coin, isGold) = (RoomCodeFactory.RoomCodeToCoin(code), RoomCodeFactory.ConvertToBetType(code) == BetType.Gold);
            var canPay = isGold ? GoldInapp.CheckGold(coin) : GoldInapp.CheckCrystal(coin);
            if (canPay)
                codeRoomJoin = code;
            Note(Text((canPay, isGold) switch
            {
                (true, true) => "msg_bet_amount_gold",
                (true, false) => "msg_bet_amount_crystal",
                (false, true) => "msg_not_enough_x_gold",
                _ => "msg_not_enough_x_crystal",
            }, Grouped(coin)), canPay ? Ink.Gold : Ink.Danger);
        }
        btnJoin.Interactable = codeRoomJoin != 0;
    }

    public void ClickJoin()
    {
        var isSuper = RoomCodeFactory.IsSuperLeague(codeRoomJoin);
        if (codeRoomJoin == 0 || !MatchSearch.CheckEnergy()
            || !MatchSearch.CheckPlayCondition(0, isSuper ? DuelKind.SuperPower : Kind.LeastPower, isRed == null))
            return;
        // Written only for a team match, after all checks have passed; the lobby sets
        // isPvP22Invite back to false when it begins.
        if (isRed is { } red)
            (ItemManager.isRedTeam, ItemManager.isPvP22Invite) = (red, true);
        // Only a duel of two passes on the code's stake, a team match asks with 0. The code
        // travels as a plain number, so 0012345 goes along as 12345.
        var config = Kind.Ask(isSuper ? Kind.Super : Kind.Free, isRed == null ? RoomCodeFactory.RoomCodeToCoin(codeRoomJoin) : 0,
            RoomCodeFactory.ConvertToBetType(codeRoomJoin), $"{codeRoomJoin}");
        Hide(() => MatchSearch.PlayByCode(config, isNew: false));
    }

    protected override Element Build()
    {
        btnJoin = new(Text("btn_join"), ClickJoin, 400);
        btnJoin.row.Add(new Image("ui/well", 112, 58) { new PriceTag("energy", ItemManager.costEnergyPVP, 30) });
        return new PopupFrame(Text("btn_join_room"), 600, 440, Hide)
        {
            new Label(Text("msg_enter_room_code"), 26, Ink.Ice, 520, 36).At(0, 128),
            new TextBox(440, height: 104) { Limit = Digits, Kind = InputKind.Digits, Changed = OnValueChange }.At(0, 50).Out(out inputCode),
            new Label("", 26, Ink.Gold, 520, 40).At(0, -34).Out(out txtNoteCode),
            btnJoin.At(0, -130),
        };
    }

    void Note(string text, Color ink) => (txtNoteCode.Text, txtNoteCode.Tint) = (text, ink);
}
