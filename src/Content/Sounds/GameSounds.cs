namespace Content;

/// <summary>Lets the player hear what he earns, whoever gives it to him, and the windows that come and go. One for the whole game.</summary>
public sealed class GameSounds : Component
{
    /// <summary>Its node carries the sound manager too. The mixer limits voices better than the manager's count could.</summary>
    public static readonly Template<SoundManager> Manager = new("Managers/Sounds", static () => new Node
    {
        Components = { new SoundManager { maxSoundsCount = int.MaxValue }, new GameSounds() },
    });

    private readonly Streak coins = new(PickupSounds.Coin), landings = new(ButtonSounds.Count);
    private readonly Dictionary<CurrencyType, int> amounts = [];

    protected override void Wake()
    {
        foreach (var type in Enum.GetValues<CurrencyType>())
            amounts[type] = SaveManager.GetCurrency(type);
        CurrencyManager.OnCurrencyPrefsValueChanged += HearCurrency;
        UnitCardsStorage.OnUnitCardAdded += HearCard;
        BaseWindow.OnShow += HearShow;
        BaseWindow.OnHide += HearHide;
        FlyValueInUiController.OnLanded += landings.Play;
        RankPointsUiController.OnStarLanded += HearStar;
    }

    protected override void Destroyed()
    {
        CurrencyManager.OnCurrencyPrefsValueChanged -= HearCurrency;
        UnitCardsStorage.OnUnitCardAdded -= HearCard;
        BaseWindow.OnShow -= HearShow;
        BaseWindow.OnHide -= HearHide;
        FlyValueInUiController.OnLanded -= landings.Play;
        RankPointsUiController.OnStarLanded -= HearStar;
    }

    private static void HearStar() => PickupSounds.Star.Play();

    private static void HearCard(CardSavedInfo card) => CardSounds.Dealt.Play();

    private static void HearShow(BaseWindow window) => HearWindow(window, ButtonSounds.WindowIn);

    private static void HearHide(BaseWindow window) => HearWindow(window, ButtonSounds.WindowOut);

    /// <summary>Screens that belong to their scene come without a sound.</summary>
    private static void HearWindow(BaseWindow window, Sound sound)
    {
        if (window.Get<PopUp>() is not null)
            sound.Play();
    }

    private void HearCurrency(CurrencyType type, int amount)
    {
        var isMore = amount > amounts[type];
        amounts[type] = amount;
        if (isMore)
            Ring(type);
    }

    private void Ring(CurrencyType type)
    {
        switch (type)
        {
            case CurrencyType.Money:
                coins.Play();
                break;
            case CurrencyType.Steel:
                PickupSounds.Steel.Play();
                break;
            case CurrencyType.Gold:
                PickupSounds.Gold.Play();
                break;
            case CurrencyType.RewardTicket:
                PickupSounds.Ticket.Play();
                break;
        }
    }
}
