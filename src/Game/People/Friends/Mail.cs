namespace Torvane;

/// <summary>The player's letters, as the game sees them: how many wait, and which gifts he has taken.</summary>
static class Mail
{
    internal const string Taken = "TakenLetters", Opened = "OpenedLetter";

    /// <summary>An unread letter, or one whose gift was not taken because the game ended too early.</summary>
    public static bool IsWaiting(Inbox letter) => !letter.read || HasGift(letter);

    public static bool HasGift(Inbox letter) => letter.itemsType is { Length: > 0 } && !Stored.IsNoted(Taken, letter.ibId);

    /// <summary>Gives what is in a letter, once: the mark and the gifts are saved together. Nothing where there is nothing left in it.</summary>
    public static Present Take(Inbox letter)
    {
        if (!HasGift(letter) || !Stored.Note(Taken, letter.ibId))
            return null;
        var present = new Present(TransactionSource.Inbox, DetailSource.Inbox);
        UpdateProfileBehaviour.OnClaimAwardFromMail(letter.ibId, present.Token);
        for (var i = 0; i < letter.itemsType.Length; i++)
            MailGifts.Give(present, letter.itemsType[i], letter.itemsAmount.ElementAtOrDefault(i));
        WKEncryptedData.Save(canSaveDuringGameplay: true);
        return present;
    }

    /// <summary>Asks how many letters are unread. Without an answer the last counts stay.</summary>
    public static void Count() => RequestBehaviour.PostRequest(new CountUnreadInboxRequest { userId = WKMonoAccount.primeAccountId }, static reply =>
    {
        if (reply.status == Reply.OK)
            (ItemManager.totalMailUser, ItemManager.totalMailGlobal) = (reply.unreadInbox,
                reply.unreadGlobal + (WKEncryptedData.GetString(Opened) is { Length: > 0 } id && !Stored.IsNoted(Taken, id) ? 1 : 0));
    });

    /// <summary>The world is about to hear that the player has read it: should the game end before he has its gift, he is still reminded.</summary>
    public static void Begin(Inbox letter)
    {
        if (!HasGift(letter))
            return;
        WKEncryptedData.SetString(Opened, letter.ibId);
        WKEncryptedData.Save();
    }

    /// <summary>Help that another member of the clan gave.</summary>
    public static bool IsGiveAndTake(Inbox letter) => letter.title == Text("letter_aid_title") && letter.text == Text("letter_aid");

    /// <summary>Asks the mail service while the player waits; what goes wrong is told.</summary>
    public static void Ask<Res>(ClanBaseRequest<Res> request, Action whenDone) where Res : ClanBaseResponse, new()
    {
        UIWating.Show();
        RequestBehaviour.PostRequest(request, reply =>
        {
            if (reply.status == Reply.OK)
                UIWating.Hide(whenDone);
            else
                UIWating.Hide(PavoRequestBehaviour.ConvertClanSttToString(reply.status));
        });
    }
}

/// <summary>Looks for new letters, a gift of the clan and a share of its boss, as long as the home screen is there.</summary>
public sealed class MailHome : Component
{
    protected override void OnBegin() => Every(2, 30, static () =>
    {
        Mail.Count();
        UIClanAid.Count();
        ClanBossHome.Count();
    });
}
