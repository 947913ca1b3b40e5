namespace Content.Tests;

/// <summary>A player who presses whatever he finds in the squad's part of the menu, often twice, and does not wait for anything to end.</summary>
internal sealed class SquadVisitor(int seed)
{
    private readonly Random random = new(seed);

    private static SquadMenuController Part => MainMenuManager.Instance.GetMenuPartController<SquadMenuController>()!;

    private static CardsPanel? Panel => Part.SquadMenuWindow?.CardsPanel;

    private static CardsVisualUnitsField Field => Scenes.Find<CardsVisualUnitsField>()!;

    public void DoSomething()
    {
        switch (random.Next(10))
        {
            case 0:
                MainMenuManager.Instance.GoToMenuPart(MenuPartType.Game);
                Wait(4);
                MainMenuManager.Instance.GoToMenuPart(MenuPartType.Squad);
                break;
            case 1 or 2 or 3:
                PressTwice(AnyCard()?.EquipButton);
                Wait(20);
                Tap(AnyPlace());
                break;
            case 4 or 5:
                Drag(AnyPlace(), AnyPlace());
                break;
            case 6:
                Merge();
                break;
            default:
                LookAt(AnyCard());
                break;
        }
        Wait(30);
    }

    private void LookAt(UnitCard? card)
    {
        PressTwice(card?.UpgradeButton);
        if (Scenes.Find<CardInfoPopup>() is not { } page)
            return;
        for (var presses = random.Next(4); presses > 0; presses--)
            PressTwice(page.UpgradeButton);
        if (random.Next(6) == 0)
        {
            page.SalvageButton.Click();
            Wait(random.Next(10));
            PressTwice(Scenes.Find<SprayingInfoPopUp>()?.SprayButton);
        }
        foreach (var open in Scenes.FindAll<CardInfoPopup>())
        {
            open.Close();
            open.Close();
        }
    }

    private void Merge()
    {
        Part.SquadMenuWindow?.MergeButton.Button.Click();
        Wait(20);
        if (Scenes.Find<MergeWindow>() is not { } window)
            return;
        for (var tries = 0; tries < 8; tries++)
        {
            var cards = window.MergeCardsPanel.MergeUnitCards.FindAll(static card => card.CardState != MergeUnitCard.MergeCardState.None);
            if (cards.Count > 0)
                cards[random.Next(cards.Count)].MainButton.Click();
            Wait(random.Next(30));
            PressTwice(window.MergeButton);
        }
        Wait(random.Next(30));
        Scenes.Find<MergeSuccessWindow>()?.CloseButton.Click();
        PressTwice(window.CloseButton);
    }

    private static void PressTwice(CustomButton? button)
    {
        button?.Button.Click();
        button?.Button.Click();
    }

    private UnitCard? AnyCard() => Panel is { AllCards: { Count: > 0 } cards } ? cards[random.Next(cards.Count)] : null;

    private Vector2 AnyPlace() => Cameras.Main!.ToCanvas(Field.Places[random.Next(Field.Places.Count)].Node.Position);

    private static void Tap(Vector2 place)
    {
        Touches.Press(1, place);
        Wait(1);
        Touches.Release(1, place);
        Wait(1);
    }

    private static void Drag(Vector2 from, Vector2 to)
    {
        Touches.Press(1, from);
        for (var step = 1; step <= 5; step++)
        {
            Wait(1);
            Touches.Move(1, Vector2.Lerp(from, to, step / 5f));
        }
        Touches.Release(1, to);
        Wait(1);
    }

    private static void Wait(int frames)
    {
        for (; frames > 0; frames--)
            App.Frame(Clock.PhysicsStep);
    }
}
